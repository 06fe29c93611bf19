import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';
import { apiHooks } from '@/frame/api/apiHooks';
import { useStatusViewer } from '../useStatusViewer';
import { composerDraftKey, readComposerDraft } from './composerDrafts';
import type { ComposerOccasion } from './composerOccasion';

/**
 * What the composer opens with: the post that it is about and what was left unsent here. Read once for each opening, so
 * that news of the post takes nothing away from who is writing. Null when there is no such post.
 */
export function useComposerStart(occasion: ComposerOccasion) {
  const id = useId();
  const { client } = apiHooks.useUtils();
  const { viewerId, ready } = useStatusViewer();
  const { mode, statusId } = occasion;
  return useQuery({
    queryKey: ['composer-start', id, occasion, viewerId],
    queryFn: async () => {
      if (mode === 'new') return begin(null);
      const status = statusId ? await client.v2.status.detail.query({ statusId }) : null;
      const isForAuthor = mode === 'edit' || mode === 'redraft';
      return status && (!isForAuthor || status.userId === viewerId) ? begin(status) : null;
    },
    enabled: ready,
    staleTime: 'static',
    gcTime: 0,
  });

  async function begin<Status extends { editedAt: string | null } | null>(status: Status) {
    // Changes to an older version would undo what has been changed since.
    const draftKey = composerDraftKey({ ...occasion, version: mode === 'edit' && status?.editedAt });
    // A file that can't be read is no reason to keep people from writing.
    const kept = await readComposerDraft(draftKey).catch(() => null);
    return { status, draftKey, kept };
  }
}
