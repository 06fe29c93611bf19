import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';
import type { Rate } from '@/contract/rate';
import { sentOf } from '@/frame/write/editOnce';
import { triesOfDraft } from '@/frame/write/makeOnce';
import { rateDraftKey, readLastRateView, readRateDraft, takeOldDraft } from '../form/rateDrafts';
import type { RateFormValues } from '../form/RateFormValues';

/** What the device remembers for a form, read afresh each time one opens. */
export function useEditorStart(modId: string, rate: Rate | null) {
  // The same review may be open in an editor further down, which keeps what it began with.
  const id = useId();
  return useQuery({
    queryKey: ['rate-editor-start', id, modId],
    // A file that can't be read is no reason to keep people from writing.
    queryFn: async () => {
      const draftKey = rateDraftKey(modId);
      if (rate) await takeOldDraft(draftKey, rate).catch(() => undefined);
      return {
        draft: await readRateDraft(draftKey).catch(() => null),
        sent: await sentOf<RateFormValues>(triesOfDraft(draftKey)),
        lastView: await readLastRateView().catch(() => null),
      };
    },
    staleTime: 0,
    gcTime: 0,
  });
}
