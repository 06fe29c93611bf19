import type { Href } from 'expo-router';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { maySend, useAuthStore } from '@/frame/session/authStore';
import { useTheme } from '@/theme/ThemeContext';
import { firstCharacter } from '@/ui/format/textHelpers';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/people/Avatar';
import { Text } from '@/ui/Text';

/** Whose menu it is, and the way to their profile; for guests, and after a session's end, the way to sign in. */
export function DrawerHeader({ onOpen }: { onOpen: (href: Href) => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('discover');
  const user = useAuthStore((state) => state.user);
  const isSignedIn = useAuthStore(maySend);
  const name = user?.nickName ?? t('nav.notSignedIn');
  return (
    <Pressable
      role="button"
      onPress={() => onOpen(user && isSignedIn ? { pathname: '/user/[id]', params: { id: user._id } } : '/sign-in')}
      className="flex-row items-center border-b border-border px-5 py-4 active:opacity-80"
    >
      <Avatar size="lg">
        <AvatarImage source={{ uri: user?.avatarUrl }} />
        <AvatarFallback>
          <Text weight="medium" className="text-muted-foreground">
            {user ? firstCharacter(user.nickName).toUpperCase() : '?'}
          </Text>
        </AvatarFallback>
      </Avatar>
      <View className="ml-3 flex-1">
        <Text weight="semibold" numberOfLines={1}>
          {name}
        </Text>
        <Text
          color={isSignedIn ? colors.mutedForeground : colors.primary}
          className="mt-0.5 text-[13px] leading-[18px]"
        >
          {t(isSignedIn ? 'nav.profileAndAccount' : 'nav.signIn')}
        </Text>
      </View>
      <ChevronRight size={18} color={colors.mutedForeground} />
    </Pressable>
  );
}
