import { useQuery } from '@tanstack/react-query';
import { readLastRateView, readRateDraft } from '../form/rateDrafts';

/** What the device remembers for a form, read afresh each time one opens. */
export function useEditorStart(draftKey: string, isEnabled: boolean) {
  return useQuery({
    queryKey: ['rate-editor-start', draftKey],
    // A file that can't be read is no reason to keep people from writing.
    queryFn: async () => ({
      draft: await readRateDraft(draftKey).catch(() => null),
      lastView: await readLastRateView().catch(() => null),
    }),
    enabled: isEnabled,
    staleTime: 0,
    gcTime: 0,
  });
}
