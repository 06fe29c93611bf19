import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { inDraft } from '@/frame/write/inDraft';
import { triesOfDraft, triesOfForm, type Tries } from '@/frame/write/makeOnce';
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
  const [triesOfThis] = useState(triesOfForm);
  const edit = useEditPost(editing?.id ?? '', start);

  const send = (values: ComposerValues, tries: Tries) =>
    editing ? edit(values) : publishPost(tries, publishInput(values, relations), replacedId);

  const sendDraft = (key: string, values: ComposerValues) =>
    inDraft(key, async (own) => {
      const status = await send(values, triesOfDraft(own));
      await clearComposerDraft(own);
      return status;
    });

  return useWrite({
    send: (values: ComposerValues) => (draftKey ? sendDraft(draftKey, values) : send(values, triesOfThis)),
    said: t(editing ? 'status.editSaved' : 'status.published'),
    shows: POSTS,
    onWritten(status) {
      if (editing) patchCachedStatus(queryClient, editing.id, () => status);
      onPublished(status);
    },
  });
}
