import type { Rate } from '@/contract/rate';

/** What a reviewer fills in, as kept in drafts. */
export interface RateFormValues
  extends Pick<
    Rate,
    'rate' | 'remark' | 'view' | 'accessLevel' | 'tags' | 'playDuration' | 'playMode' | 'difficulty'
  > {
  /** Also publish it on the timeline. */
  syncStatus: boolean;
}

/** The changed fields only. */
export type ChangeValues = (changes: Partial<RateFormValues>) => void;
