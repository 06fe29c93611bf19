import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { triesOfDraft, triesOfForm } from '@/frame/write/makeOnce';
import { useWrite } from '@/ui/useWrite';
import { POSTS } from '../queries';
import { patchCachedStatus } from '../statusCache';
import { clearComposerDraft } from './composerDrafts';
import { publishInput, type ComposerValues } from './composerValues';
import { publishPost } from './sendPost';
import { useEditPost } from './useEditPost';

interface SendPostOptions {
  /** The post that is being changed. */
  editing?: StatusView;
  /** What the composer opened with. */
  start: ComposerValues;
  replyId?: string;
  quoteId?: string;
  /** The post that is being written anew. */
  replacedId?: string;
  draftKey?: string;
  onPublished: (status: { id: string }) => void;
}

/** Sends what stands in the composer, once. A refusal leaves everything as it was. */
export function useSendPost({ editing, start, replacedId, draftKey, onPublished, ...relations }: SendPostOptions) {
  const { t } = useTranslation('social');
  const queryClient = useQueryClient();
  const [tries] = useState(() => (draftKey ? triesOfDraft(draftKey) : triesOfForm()));
  const edit = useEditPost(editing?.id ?? '', start);

  async function send(values: ComposerValues) {
    const status = editing ? await edit(values) : await publishPost(tries, publishInput(values, relations), replacedId);
    if (draftKey) await clearComposerDraft(draftKey);
    return status;
  }

  return useWrite({
    send: (values: ComposerValues) => (draftKey ? inOrderFor(draftKey, () => send(values)) : send(values)),
    said: t(editing ? 'status.editSaved' : 'status.published'),
    shows: POSTS,
    onWritten(status) {
      if (editing) patchCachedStatus(queryClient, editing.id, () => status);
      onPublished(status);
    },
  });
}
