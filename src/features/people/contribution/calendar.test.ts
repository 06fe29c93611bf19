import { activeDays, buildCalendar, levelOf, todayInLedger } from './calendar';

test('a day begins when it does at UTC+8', () => {
  expect(todayInLedger(Date.parse('2026-03-07T15:59:59Z'))).toBe('2026-03-07');
  expect(todayInLedger(Date.parse('2026-03-07T20:00:00Z'))).toBe('2026-03-08');
});

test.each([
  ['2026-03-08', 'Sunday', 25 * 7 + 1],
  ['2026-03-07', 'Saturday', 26 * 7],
])('%s, a %s, closes 26 weeks with %i days', (today, _weekday, length) => {
  const weeks = buildCalendar([{ day: today, count: 2 }], today, 26);
  const days = weeks.flat().filter((cell) => cell !== null);
  expect(weeks).toHaveLength(26);
  expect(days).toHaveLength(length);
  expect(days.at(-1)).toEqual({ day: today, count: 2, level: 4 });
  expect(new Set(days.map(({ day }) => day)).size).toBe(length);
  expect(activeDays(weeks)).toBe(1);
});

test('a busy day that is no longer shown still sets the scale', () => {
  const days = [
    { day: '2025-01-01', count: 8 },
    { day: '2026-03-07', count: 3 },
  ];
  expect(buildCalendar(days, '2026-03-07', 1)[0]?.at(-1)?.level).toBe(2);
  expect([0, 1, 2, 3, 8].map((count) => levelOf(count, 8))).toEqual([0, 1, 1, 2, 4]);
  expect(levelOf(0, 0)).toBe(0);
});
