import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { PublishStatus, StatusView } from '@/contract/status';
import { apiClient } from '@/frame/api/apiClient';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { clearComposerDraft, markComposerDraftTried, type ComposerDraft } from './composerDrafts';
import { editInput, publishInput, type ComposerValues } from './composerValues';
import { publishPost, takeBackPost } from './sendPost';

interface SendPostOptions {
  /** The post that is being changed. */
  editing?: StatusView;
  replyId?: string;
  quoteId?: string;
  /** The post that is being written anew. */
  replacedId?: string;
  draftKey?: string;
  /** What was kept under the key. It may have been sent before, without an answer. */
  kept?: ComposerDraft | null;
  onPublished: (status: { id: string }) => void;
}

/** Sends what stands in the composer, once. A refusal leaves everything as it was. */
export function useSendPost({ editing, replacedId, draftKey, kept, onPublished, ...relations }: SendPostOptions) {
  const { t } = useTranslation('social');
  const refreshAfter = useRefreshAfter();
  // Two quick taps come before the button has been drawn anew.
  const isOut = useRef(false);
  /** If its answer got lost it may have arrived, and then the next version must not stand beside it. */
  const lastSent = useRef<PublishStatus>(null);

  const write = (values: ComposerValues, triedAt?: number) =>
    editing
      ? apiClient.v2.status.edit.mutate(editInput(editing, values))
      : publish(publishInput(values, relations), triedAt);

  async function publish(post: PublishStatus, triedAt?: number) {
    const before = lastSent.current;
    if (before && JSON.stringify(before) !== JSON.stringify(post)) await takeBackPost(before, replacedId);
    lastSent.current = post;
    return publishPost(post, replacedId, triedAt);
  }

  const { mutate, isPending, isSuccess } = useMutation({
    mutationFn: async (values: ComposerValues) => {
      if (!draftKey) return write(values);
      // Other words than those may be the same as in a post that was meant to be another one.
      const triedAt = JSON.stringify(kept?.values) === JSON.stringify(values) ? kept?.triedAt : undefined;
      return inOrderFor(draftKey, async () => {
        await markComposerDraftTried(draftKey, values, triedAt ?? Date.now());
        const status = await write(values, triedAt);
        await clearComposerDraft(draftKey);
        return status;
      });
    },
    onSuccess: (status) => {
      showSuccess(t(editing ? 'status.editSaved' : 'status.published'));
      onPublished(status);
      return refreshAfter('changeStatus');
    },
    onError: (error) => {
      isOut.current = false;
      showError(error);
    },
  });

  function send(values: ComposerValues) {
    if (isOut.current) return;
    isOut.current = true;
    mutate(values);
  }

  return { send, isSending: isPending, isSent: isSuccess };
}
