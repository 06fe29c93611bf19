import Camera from 'lucide-react-native/icons/camera';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useCurrentUser } from '@/frame/session/currentUser';
import { useTheme } from '@/theme/ThemeContext';
import { useUploadGuard } from '@/ui/fields/unsaved/useUploadGuard';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';
import { useSetAvatar } from '../queries';

/** One's own picture, which a press replaces. */
export function AvatarUploader() {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const { data: user, error } = useCurrentUser();
  const { pick, isUploading } = useImagePick();
  useUploadGuard();
  const setAvatar = useSetAvatar();
  const isBusy = isUploading || setAvatar.isPending;
  if (!user) return error ? <LoadError inline error={error} /> : <LoadingBlock />;

  const change = () => pick((avatarUrl) => setAvatar.mutate({ avatarUrl }), { aspect: [1, 1] });
  return (
    <View className="items-center gap-4 px-4 py-8">
      <Pressable
        role="button"
        aria-label={t('settings_avatar_title')}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={change}
        style={{ opacity: isBusy ? 0.5 : 1 }}
      >
        <PendantAvatar
          avatarUrl={user.avatarUrl}
          pendantUrl={user.pendantUrl}
          name={user.nickName}
          size={96}
          neighbour="bottom"
        >
          <View className="absolute right-0 bottom-0 h-8 w-8 items-center justify-center rounded-full border-2 border-card bg-primary">
            <Camera size={14} color={colors.primaryForeground} />
          </View>
        </PendantAvatar>
      </Pressable>
      <Text className="text-center text-xs leading-5 text-muted-foreground">
        {t(isBusy ? 'processing' : 'settings_avatar_hint')}
      </Text>
    </View>
  );
}
