import i18n from '@/i18n/i18n';
import { formatRelativeTime } from './formatRelativeTime';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const NOW = Date.parse('2026-03-14T12:00:00Z');

beforeAll(() => i18n.changeLanguage('en'));

test.each([
  [-HOUR, 'Just now'],
  [MINUTE - 1, 'Just now'],
  [MINUTE, '1 minute ago'],
  [HOUR - 1, '59 minutes ago'],
  [DAY - 1, '23 hours ago'],
  [7 * DAY - 1, '6 days ago'],
  [7 * DAY, '1 week ago'],
  // Weeks fill up until a month of 30 days is over, and months until a year is.
  [29 * DAY, '4 weeks ago'],
  [30 * DAY, '1 month ago'],
  [364 * DAY, '12 months ago'],
  [365 * DAY, '1 year ago'],
  [730 * DAY, '2 years ago'],
])('%d ms ago reads "%s"', (age, text) => {
  const time = new Date(NOW - age);
  const unbroken = age < MINUTE ? text : text.replaceAll(' ', '\u00a0');
  expect([time, time.toISOString()].map((one) => formatRelativeTime(one, NOW, i18n.t))).toEqual([unbroken, unbroken]);
});

test('a date that can’t be read leaves its place empty', () => {
  expect(formatRelativeTime('soon', NOW, i18n.t)).toBe('');
});
