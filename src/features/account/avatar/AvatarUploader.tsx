import Camera from 'lucide-react-native/icons/camera';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useCurrentUser } from '@/frame/session/currentUser';
import { useImageUpload } from '@/frame/upload/useImageUpload';
import { useTheme } from '@/theme/ThemeContext';
import { showError } from '@/ui/overlay/showError';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';
import { useSetAvatar } from '../queries';

/** One's own picture, which a press replaces. */
export function AvatarUploader() {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const { data: user, error, refetch } = useCurrentUser();
  const { pickAndUpload, isUploading } = useImageUpload();
  const setAvatar = useSetAvatar();
  const isBusy = isUploading || setAvatar.isPending;
  if (!user) return error ? <LoadError inline error={error} onRetry={refetch} /> : <LoadingBlock />;

  async function change() {
    try {
      const picture = await pickAndUpload({ aspect: [1, 1] });
      if (picture) setAvatar.mutate({ avatarUrl: picture.url });
    } catch (error) {
      showError(error);
    }
  }
  return (
    // A pendant overhangs the avatar.
    <View className={`items-center px-4 py-8 ${user.pendantUrl ? 'gap-8' : 'gap-4'}`}>
      <Pressable
        role="button"
        aria-label={t('settings_avatar_title')}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={change}
        style={{ opacity: isBusy ? 0.5 : 1 }}
      >
        <PendantAvatar avatarUrl={user.avatarUrl} pendantUrl={user.pendantUrl} name={user.nickName} size={96} />
        <View className="absolute right-0 bottom-0 h-8 w-8 items-center justify-center rounded-full border-2 border-card bg-primary">
          <Camera size={14} color={colors.primaryForeground} />
        </View>
      </Pressable>
      <Text className="text-center text-xs leading-5 text-muted-foreground">
        {t(isBusy ? 'processing' : 'settings_avatar_hint')}
      </Text>
    </View>
  );
}
