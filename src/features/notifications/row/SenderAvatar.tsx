import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import type { Notification } from '@/contract/notification';
import { profilePath } from '@/features/statuses/statusPaths';
import { useTheme } from '@/theme/ThemeContext';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { kindMeta } from '../kinds/kindMeta';

/** Who it was, with the kind in the corner; without anybody, the kind alone. */
export function SenderAvatar({ notification: { sender, type } }: { notification: Notification }) {
  const router = useRouter();
  const { color, icon: Icon } = kindMeta(type);
  if (!sender) {
    return (
      <View
        aria-hidden
        className="h-10 w-10 items-center justify-center rounded-full"
        style={{ backgroundColor: `${color}22` }}
      >
        <Icon size={18} color={color} />
        <CornerBadge type={type} />
      </View>
    );
  }
  return (
    <Pressable
      role="link"
      aria-label={sender.nickName}
      hitSlop={4}
      onPress={() => router.push(profilePath(sender))}
      className="self-start"
    >
      <PendantAvatar avatarUrl={sender.avatarUrl} name={sender.nickName} size={40} />
      <CornerBadge type={type} />
    </Pressable>
  );
}

function CornerBadge({ type }: { type: string }) {
  const { colors } = useTheme();
  const { color, icon: Icon } = kindMeta(type);
  return (
    <View
      className="absolute -right-1 -bottom-1 h-5 w-5 items-center justify-center rounded-full border-2"
      style={{ backgroundColor: color, borderColor: colors.card }}
    >
      <Icon size={10} color="#ffffff" />
    </View>
  );
}
