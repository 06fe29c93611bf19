/*
 * Gives the editor its two ways out: saving the draft, and publishing it after a question. Both go
 * through `saveDraft`, and publishing follows only once the stored draft is known. The two
 * requests share one busy state, and a flag tells which button was pressed.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Changelog } from '@/contract/changelog';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { isEqual } from '@/frame/write/changes';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useWrite } from '@/ui/useWrite';
import { usePublishChangelog } from '../queries';
import { saveDraft, triesOfEditor, type DraftEdit } from './saveDraft';
import { useConfirmPublish } from './useConfirmPublish';

export interface SubmitDraftOptions {
  /** As the draft is stored by now. The editor goes on with it. */
  onSaved: (draft: Changelog) => void;
  onClose: (isSaved: boolean) => void;
  onPublished: (id: string) => void;
}

/** What is published has always been saved before, so that a failure in between loses nothing. */
export function useSubmitDraft(edit: DraftEdit, { onSaved, onClose, onPublished }: SubmitDraftOptions) {
  const { t } = useTranslation('forum');
  const openLater = useOpenLater();
  const confirmPublish = useConfirmPublish();
  // Made once and kept across renders, so that a repeated save is known as another try of the same
  // one.
  const [tries] = useState(triesOfEditor);
  const [isPublishing, setIsPublishing] = useState(false);
  const saving = useWrite({
    send: (input: DraftEdit) => saveDraft(tries, input),
    shows: ['changelog.drafts'],
    waits: true,
  });
  const publishing = usePublishChangelog(onPublished, onSaved);

  function end({ id }: Changelog) {
    // Another id than the one opened means that the old draft was gone and the text became a new
    // one. A new draft has no id to compare and gets the plain message.
    showSuccess(t(edit.id && edit.id !== id ? 'changelog_form_saved_anew' : 'changelog_form_saved'));
    onClose(true);
  }

  function save() {
    setIsPublishing(false);
    saving.mutate(edit, { onSuccess: end });
  }

  async function publish() {
    if (!(await confirmPublish())) return;
    const open = openLater();
    setIsPublishing(true);
    const { id, opened, items } = edit;
    // An opened draft without changes has nothing to save and is published directly.
    if (id && isEqual(opened, items)) return publishing.mutate({ id, items, open });
    saving.mutate(edit, {
      onSuccess(draft) {
        // Everybody would hear of the same update twice.
        if (id && id !== draft.id) return end(draft);
        // Comes before publishing: if that fails, the editor already holds the stored draft, and
        // the next save goes to its id instead of creating a second.
        onSaved(draft);
        publishing.mutate({ id: draft.id, items, open });
      },
    });
  }

  // The flag is not reset when the work ends, so it counts only together with `isBusy`.
  const isBusy = saving.isPending || publishing.isPending;
  return { save, publish, isSaving: isBusy && !isPublishing, isPublishing: isBusy && isPublishing };
}
