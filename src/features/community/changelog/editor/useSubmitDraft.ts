import { useTranslation } from 'react-i18next';
import type { Changelog } from '@/contract/changelog';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { usePublishChangelog, useSaveDraft } from '../queries';
import { toInput, type DraftItem } from './draftItems';
import { useConfirmPublish } from './useConfirmPublish';

export interface SubmitDraftOptions {
  /** The draft is stored, and the editor goes on with it. */
  onSaved: (draft: Changelog) => void;
  onClose: (isSaved: boolean) => void;
  onPublished: (id: string) => void;
}

/** What is published has always been saved before, so that a failure in between loses nothing. */
export function useSubmitDraft(
  id: string | undefined,
  items: readonly DraftItem[],
  { onSaved, onClose, onPublished }: SubmitDraftOptions,
) {
  const { t } = useTranslation('forum');
  const openLater = useOpenLater();
  const saving = useSaveDraft();
  const publishing = usePublishChangelog(onPublished);
  const confirmPublish = useConfirmPublish();
  const input = { id, items: items.map(toInput) };

  function save() {
    saving.mutate(input, {
      onSuccess: () => {
        showSuccess(t('changelog_form_saved'));
        onClose(true);
      },
    });
  }

  async function publish() {
    if (!(await confirmPublish())) return;
    const open = openLater();
    saving.mutate(input, {
      onSuccess: (draft) => {
        onSaved(draft);
        publishing.mutate({ id: draft.id, open });
      },
    });
  }

  return { save, publish, isBusy: saving.isPending || publishing.isPending };
}
