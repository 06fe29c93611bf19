import { useRouter } from 'expo-router';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TopicDto } from '@/contract/topic';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { confirm } from '@/ui/overlay/confirm';
import { OptionSheet } from '@/ui/overlay/OptionSheet';
import { useDeleteTopic } from '../queries';

/** What its writer and the moderators can do to a topic. */
export function TopicMenu({ topic: { _id: id, title } }: { topic: TopicDto }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const [isOpen, setIsOpen] = useState(false);
  const remove = useDeleteTopic(useLeaveScreen());

  async function confirmDelete() {
    const isConfirmed = await confirm({
      title: t('topic_delete_title'),
      message: t('topic_delete_desc'),
      confirmLabel: t('delete'),
      destructive: true,
    });
    if (isConfirmed) remove.mutate({ id });
  }

  return (
    <>
      <IconButton aria-label={t('more')} disabled={remove.isPending} onPress={() => setIsOpen(true)}>
        <EllipsisVertical size={22} color={colors.mutedForeground} />
      </IconButton>
      <OptionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={title}
        options={[
          {
            key: 'edit',
            label: t('edit'),
            onPress: () => router.push({ pathname: '/topic/create', params: { editId: id } }),
          },
          { key: 'delete', label: t('delete'), destructive: true, onPress: () => void confirmDelete() },
        ]}
      />
    </>
  );
}
