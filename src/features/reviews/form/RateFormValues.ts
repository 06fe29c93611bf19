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

/** What somebody has made of the values that their form opened with. */
export interface RateEdit<Values = RateFormValues> {
  opened: RateFormValues;
  values: Values;
}

/** The quick form has no text: a review keeps what it has. */
export type QuickValues = Omit<RateFormValues, 'remark'>;

/** The changed fields only. */
export type ChangeValues = (changes: Partial<RateFormValues>) => void;
