import { useRef } from 'react';
import { apiClient } from '@/frame/api/apiClient';
import { changesOf } from '@/frame/write/changes';
import { mergedList } from '@/frame/write/mergedList';
import { contentInput, type ComposerValues } from './composerValues';

/** Sends what an author has changed in a post since the composer opened with it. */
export function useEditPost(statusId: string, opened: ComposerValues) {
  const known = useRef<Partial<ReturnType<typeof contentInput>>>(contentInput(opened));

  return async function edit(values: ComposerValues): Promise<{ id: string }> {
    const before = known.current;
    const changes = changesOf(before, contentInput(values));
    if (!Object.keys(changes).length) return { id: statusId };
    if (changes.attachments && before.attachments) {
      const newest = await apiClient.v2.status.detail.query({ statusId });
      changes.attachments = mergedList(
        before.attachments,
        changes.attachments,
        newest?.attachments ?? before.attachments,
        ({ url }) => url,
      );
    }
    // Without an answer nobody knows what these fields hold by now, and the next try sends them whatever they say.
    known.current = { ...before, ...Object.fromEntries(Object.keys(changes).map((field) => [field, undefined])) };
    return apiClient.v2.status.edit.mutate({
      statusId,
      ...changes,
      contentType: changes.content === undefined ? undefined : 'markdown',
    });
  };
}
