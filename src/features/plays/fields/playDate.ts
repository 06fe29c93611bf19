import type { PlayDatePrecision, PlaySession } from '@/contract/play';
import { localDateString, parseLocalDate } from '@/ui/format/localDate';

/** When something was played, as far as people know it. What lies beyond the precision stays as it was. */
export interface PlayDate {
  /** A local date, YYYY-MM-DD. */
  date: string;
  precision: PlayDatePrecision;
}

export const todayPlayDate = (): PlayDate => ({ date: localDateString(new Date()), precision: 'day' });

export const playDateOf = ({ playedAt, datePrecision }: Pick<PlaySession, 'playedAt' | 'datePrecision'>): PlayDate => ({
  date: localDateString(new Date(playedAt)),
  precision: datePrecision,
});

/**
 * The time to store. A day is that day where it was played; a month or a year is stored at its middle, so that it
 * reads as the same one in every time zone.
 */
export function toPlayedAt({ date, precision }: PlayDate): string {
  if (precision === 'day') return parseLocalDate(date).toISOString();
  const [year, month] = date.split('-');
  return precision === 'month' ? `${year}-${month}-15T12:00:00.000Z` : `${year}-07-01T12:00:00.000Z`;
}
