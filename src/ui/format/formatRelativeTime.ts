import type { TFunction } from 'i18next';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// The largest unit that fits at least once. A month counts 30 days and a year 365.
const UNITS = [
  ['yearsAgo', 365 * DAY],
  ['monthsAgo', 30 * DAY],
  ['weeksAgo', 7 * DAY],
  ['daysAgo', DAY],
  ['hoursAgo', HOUR],
  ['minutesAgo', MINUTE],
] as const;

/** "3 hours ago" in the language of `t`, never broken into two lines; nothing for a date that can't be read. */
export function formatRelativeTime(time: Date | string, now: number, t: TFunction): string {
  const age = now - new Date(time).getTime();
  if (Number.isNaN(age)) return '';
  const unit = UNITS.find(([, length]) => age >= length);
  if (!unit) return t('time.justNow');
  const [key, length] = unit;
  return t(`time.${key}`, { count: Math.floor(age / length) }).replaceAll(' ', '\u00a0');
}
