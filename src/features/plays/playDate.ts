import type { PlayDatePrecision } from '@/contract';

/** When something was played, as far as people know it. What lies beyond the precision stays as it was. */
export interface PlayDate {
  /** A local date, YYYY-MM-DD. */
  date: string;
  precision: PlayDatePrecision;
}
