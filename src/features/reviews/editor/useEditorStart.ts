import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';
import { readLastRateView, readRateDraft } from '../form/rateDrafts';

/** What the device remembers for a form, read afresh each time one opens. */
export function useEditorStart(draftKey: string) {
  // The same review may be open in an editor further down, which keeps what it began with.
  const id = useId();
  return useQuery({
    queryKey: ['rate-editor-start', id, draftKey],
    // A file that can't be read is no reason to keep people from writing.
    queryFn: async () => ({
      draft: await readRateDraft(draftKey).catch(() => null),
      lastView: await readLastRateView().catch(() => null),
    }),
    staleTime: 0,
    gcTime: 0,
  });
}
