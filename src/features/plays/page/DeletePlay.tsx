import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { deleteOnce } from '@/frame/write/doOnce';
import { confirm } from '@/ui/overlay/confirm';
import { SmallButton } from '@/ui/SmallButton';
import { useWrite } from '@/ui/useWrite';
import { plays } from '../queries';

export function DeletePlay({ playId }: { playId: string }) {
  const { t } = useTranslation('people');
  const leave = useLeaveScreen();
  const { mutate: deletePlay, isPending } = useWrite({
    send: () => deleteOnce(plays.delete.mutate({ id: playId }), () => plays.detail.query({ id: playId })),
    shows: ['play.listByUser', 'play.stats'],
    onWritten: leave,
  });
  async function ask() {
    const isConfirmed = await confirm({
      title: t('play.delete_play_confirm'),
      confirmLabel: t('play.delete'),
      destructive: true,
    });
    if (isConfirmed) deletePlay();
  }
  return (
    <View className="flex-row">
      <SmallButton
        variant="danger"
        icon={Trash2}
        label={t('play.delete_play')}
        disabled={isPending}
        onPress={() => void ask()}
      />
    </View>
  );
}
