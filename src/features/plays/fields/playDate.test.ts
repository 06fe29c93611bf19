import { hoursToMinutes, isHours, minutesToHours } from '../display/playDuration';
import { resultTone } from '../display/ResultBadge';
import { playDateOf, toPlayedAt } from './playDate';

test.each([
  [{ date: '2025-03-31', precision: 'month' as const }, '2025-03-15T12:00:00.000Z'],
  [{ date: '2025-11-20', precision: 'year' as const }, '2025-07-01T12:00:00.000Z'],
])('%o is stored at its middle', (date, playedAt) => {
  expect(toPlayedAt(date)).toBe(playedAt);
});

test('a day reads back as it was picked', () => {
  const picked = { date: '2025-03-07', precision: 'day' as const };
  expect(playDateOf({ playedAt: toPlayedAt(picked), datePrecision: 'day' })).toEqual(picked);
});

test('hours may have fractions', () => {
  expect(['', '2', '0.75', '1,5', '0', '.'].map(hoursToMinutes)).toEqual([null, 120, 45, 90, null, null]);
  expect([null, 90, 100].map(minutesToHours)).toEqual(['', '1.5', '1.67']);
  const minutes = Array.from({ length: 10_000 }, (_, index) => index + 1);
  expect(minutes.map((each) => hoursToMinutes(minutesToHours(each)))).toEqual(minutes);
});

test('a field for hours takes no letters, and no more than the service', () => {
  expect(['', '1', '1.', '1,5', '.5', '166.66'].filter((text) => !isHours(text))).toEqual([]);
  expect(['long', '1.5.', '-1', '1.234', '167', '1e9'].filter(isHours)).toEqual([]);
});

test('a typed result has a colour in any language, the good end first', () => {
  expect(['LOST', '両生還', 'survived, but lost an eye', 'Insane'].map(resultTone)).toEqual(['bad', 'good', 'good', 'neutral']);
});
