import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable } from 'react-native';
import type { UserDto } from '@/contract/user';
import { useAuthStore } from '@/frame/session/authStore';
import { hapticLight } from '@/platform/haptics';
import { useTheme } from '@/theme/ThemeContext';
import { useFollow } from '@/ui/people/useFollow';
import { Text } from '@/ui/Text';

interface FollowButtonProps {
  user: UserDto;
  /** The profile is being read again: only then is it known what the next press would mean. */
  refreshing: boolean;
  onSignIn: () => void;
}

export function FollowButton({ user, refreshing, onSignIn }: FollowButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('social');
  const { isFollowing, isPending, toggle } = useFollow(user);
  const isBusy = isPending || refreshing;
  const label = t(isFollowing ? 'userCard.unfollow' : 'userCard.follow');
  const look = isFollowing
    ? { ink: colors.ink700, box: { backgroundColor: colors.surface, borderWidth: 1, borderColor: colors.line } }
    : { ink: colors.primaryForeground, box: { backgroundColor: colors.primary } };

  const press = () => {
    hapticLight();
    if (useAuthStore.getState().isAuthenticated) toggle();
    else onSignIn();
  };

  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={press}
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
