import { useRouter } from 'expo-router';
import Camera from 'lucide-react-native/icons/camera';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { DEFAULT_ACCOUNT_BACKGROUND } from '@/contract/defaultAccountBackground';
import type { UserDto } from '@/contract/user';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { BackgroundPicker } from './BackgroundPicker';

const AVATAR_SIZE = 72;

interface ProfileBannerProps {
  user: UserDto;
  /** As chosen, be it saved or not. */
  backgroundUrl: string;
  onBackgroundChange: (url: string) => void;
}

export function ProfileBanner({ user, backgroundUrl, onBackgroundChange }: ProfileBannerProps) {
  return (
    <View style={{ marginBottom: AVATAR_SIZE / 2 }}>
      <Image
        source={{ uri: backgroundUrl || DEFAULT_ACCOUNT_BACKGROUND }}
        contentFit="cover"
        style={{ width: '100%', aspectRatio: 3, borderRadius: 16 }}
      />
      <View className="absolute top-2 right-2">
        <BackgroundPicker backgroundUrl={backgroundUrl} onBackgroundChange={onBackgroundChange} />
      </View>
      <View className="absolute left-4" style={{ bottom: -AVATAR_SIZE / 2 }}>
        <AvatarLink user={user} />
      </View>
    </View>
  );
}

function AvatarLink({ user }: { user: UserDto }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  return (
    <Pressable
      role="button"
      aria-label={t('settings_menu_avatar')}
      onPress={() => router.push('/settings/avatar')}
      className="active:opacity-80"
    >
      <PendantAvatar
        avatarUrl={user.avatarUrl}
        pendantUrl={user.pendantUrl}
        name={user.nickName}
        size={AVATAR_SIZE}
      />
      <View className="absolute right-0 bottom-0 h-6 w-6 items-center justify-center rounded-full border-2 border-background bg-primary">
        <Camera size={11} color={colors.primaryForeground} />
      </View>
    </Pressable>
  );
}
