import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable } from 'react-native';
import type { UserDto } from '@/contract/user';
import { useTheme } from '@/theme/ThemeContext';
import { useFollow } from '@/ui/people/useFollow';
import { Text } from '@/ui/Text';

interface FollowButtonProps {
  user: Pick<UserDto, '_id' | 'isFollowed'>;
  /** The member is being read again: only then is it known what the next press would mean. */
  refreshing?: boolean;
  /** Sees to it that only members follow. */
  onPress: (toggle: () => void) => void;
  onDone?: (isFollowing: boolean) => void;
}

export function FollowButton({ user, refreshing = false, onPress, onDone }: FollowButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const { isFollowing, isPending, toggle } = useFollow(user, undefined, onDone);
  const isBusy = isPending || refreshing;
  const label = t(isFollowing ? 'profile.unfollow' : 'profile.follow');
  const look = isFollowing
    ? { ink: colors.ink700, box: { backgroundColor: colors.surface, borderWidth: 1, borderColor: colors.border } }
    : { ink: colors.primaryForeground, box: { backgroundColor: colors.primary } };

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      hitSlop={5}
      onPress={() => onPress(toggle)}
      className="h-[34px] flex-row items-center gap-1.5 rounded-full px-4 active:opacity-80"
      style={[look.box, isBusy && { opacity: 0.7 }]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={look.ink} />
      ) : (
        !isFollowing && <Plus size={14} color={look.ink} />
      )}
      <Text weight="semibold" color={look.ink} className="text-[13px]">
        {label}
      </Text>
    </Pressable>
  );
}
