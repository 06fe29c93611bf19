import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { apiHooks } from '@/frame/api/apiHooks';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { deleteOnce } from '@/frame/write/doOnce';
import { useTheme } from '@/theme/ThemeContext';
import { confirmAction } from '@/ui/overlay/confirm';
import { SmallButton } from '@/ui/SmallButton';
import { useWrite } from '@/ui/useWrite';

export function DeletePlay({ playId }: { playId: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  const leave = useLeaveScreen();
  const { mutate: deletePlay, isPending } = useWrite({
    send: () => deleteOnce(client.v2.play.delete.mutate({ id: playId })),
    shows: ['play.listByUser', 'play.stats'],
    onWritten: leave,
  });
  const ask = () =>
    confirmAction(t('play.delete_play_confirm'), t('play.delete'), t('play.common_cancel'), () => deletePlay());
  return (
    <View className="flex-row">
      <SmallButton
        variant="danger"
        icon={<Trash2 size={14} color={colors.destructive} />}
        label={t('play.delete_play')}
        disabled={isPending}
        onPress={ask}
      />
    </View>
  );
}
