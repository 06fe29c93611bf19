import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { apiClient } from '@/frame/api/apiClient';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { clearComposerDraft, markComposerDraftTried } from './composerDrafts';
import { editInput, publishInput, type ComposerValues } from './composerValues';
import { publishPost } from './sendPost';

interface SendPostOptions {
  /** The post that is being changed. */
  editing?: StatusView;
  replyId?: string;
  quoteId?: string;
  /** The post that is being written anew. */
  replacedId?: string;
  draftKey?: string;
  /** When what is kept under the key was sent before, without an answer. */
  triedAt?: number;
  onPublished: (status: { id: string }) => void;
}

/** Sends what stands in the composer, once. A refusal leaves everything as it was. */
export function useSendPost({ editing, replacedId, draftKey, triedAt, onPublished, ...relations }: SendPostOptions) {
  const { t } = useTranslation('social');
  const refreshAfter = useRefreshAfter();
  // Two quick taps come before the button has been drawn anew.
  const isOut = useRef(false);

  const write = (values: ComposerValues) =>
    editing
      ? apiClient.v2.status.edit.mutate(editInput(editing, values))
      : publishPost(publishInput(values, relations), replacedId, triedAt);

  const { mutate, isPending, isSuccess } = useMutation({
    mutationFn: async (values: ComposerValues) => {
      if (!draftKey) return write(values);
      return inOrderFor(draftKey, async () => {
        await markComposerDraftTried(draftKey, values, triedAt ?? Date.now());
        const status = await write(values);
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
