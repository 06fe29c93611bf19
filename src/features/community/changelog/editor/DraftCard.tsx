import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Changelog } from '@/contract/changelog';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { Button } from '@/ui/Button';
import { confirm } from '@/ui/overlay/confirm';
import { ChangelogEntry } from '../ChangelogEntry';
import { useDeleteDraft, usePublishChangelog } from '../queries';
import { useConfirmPublish } from './useConfirmPublish';

interface DraftCardProps {
  draft: Changelog;
  onEdit: () => void;
  onPublished: (id: string) => void;
}

/** A draft as it will look, and what can become of it. */
export function DraftCard({ draft, onEdit, onPublished }: DraftCardProps) {
  const { t } = useTranslation('forum');
  const openLater = useOpenLater();
  const remove = useDeleteDraft();
  const publishing = usePublishChangelog(onPublished);
  const confirmPublish = useConfirmPublish();

  async function confirmDelete() {
    const isConfirmed = await confirm({
      title: t('changelog_delete_confirm'),
      confirmLabel: t('changelog_delete'),
      destructive: true,
    });
    if (isConfirmed) remove.mutate(draft.id);
  }

  async function publish() {
    if (await confirmPublish()) publishing.mutate({ id: draft.id, items: draft.items, open: openLater() });
  }

  return (
    <View className="gap-2 rounded-xl border border-dashed border-border p-2">
      <ChangelogEntry changelog={draft} linkDate={false} />
      <View className="flex-row flex-wrap justify-end gap-2">
        <Button variant="ghost" size="sm" isLoading={remove.isPending} onPress={() => void confirmDelete()}>
          {t('changelog_delete')}
        </Button>
        <Button variant="outline" size="sm" onPress={onEdit}>
          {t('changelog_form_edit')}
        </Button>
        <Button size="sm" isLoading={publishing.isPending} onPress={() => void publish()}>
          {t('changelog_publish')}
        </Button>
      </View>
    </View>
  );
}
