import { useRouter } from 'expo-router';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, View } from 'react-native';
import { useCurrentUser } from '@/frame/session/currentUser';
import { useTheme } from '@/theme/ThemeContext';
import { nameInLine } from '@/ui/format/nameInLine';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { Text } from '@/ui/Text';

export function ProfileCard() {
  const router = useRouter();
  const { colors } = useTheme();
  const { data: user } = useCurrentUser();
  if (!user) return null;
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/user/[id]', params: { id: user._id } })}
      className="flex-row items-center gap-3.5 rounded-2xl p-4 active:opacity-80"
      style={{ backgroundColor: colors.tint10, borderCurve: 'continuous' }}
    >
      <PendantAvatar
        avatarUrl={user.avatarUrl}
        pendantUrl={user.pendantUrl}
        name={user.nickName}
        size={56}
        neighbour="right"
      />
      <View className="flex-1">
        <Text size="lg" weight="semibold" numberOfLines={1}>
          {nameInLine(user.nickName)}
        </Text>
        {!!user.username && (
          <Text size="xs" numberOfLines={1} className="text-muted-foreground" style={{ fontFamily: 'monospace' }}>
            @{user.username}
          </Text>
        )}
      </View>
      <ChevronRight size={20} color={colors.mutedForeground} />
    </Pressable>
  );
}
