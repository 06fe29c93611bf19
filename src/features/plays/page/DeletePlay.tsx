import { useMutation } from '@tanstack/react-query';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { deleteOnce } from '@/frame/api/writeOnce';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useTheme } from '@/theme/ThemeContext';
import { confirmAction } from '@/ui/overlay/confirm';
import { showError } from '@/ui/overlay/showError';
import { SmallButton } from '@/ui/SmallButton';

export function DeletePlay({ playId }: { playId: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const leave = useLeaveScreen();
  const { mutate: deletePlay } = useMutation({
    mutationFn: () => deleteOnce(client.v2.play.delete.mutate({ id: playId })),
    onSuccess: () => {
      leave();
      void refreshAfter('changePlay');
    },
    onError: showError,
  });
  const ask = () =>
    confirmAction(t('play.delete_play_confirm'), t('play.delete'), t('play.common_cancel'), () => deletePlay());
  return (
    <View className="flex-row">
      <SmallButton
        variant="danger"
        icon={<Trash2 size={14} color={colors.destructive} />}
        label={t('play.delete_play')}
        onPress={ask}
      />
    </View>
  );
}
