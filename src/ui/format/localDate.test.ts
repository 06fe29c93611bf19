import { listMonths } from '../fields/MonthYearInput';
import { clampDate, localDateString, parseLocalDate } from './localDate';

test('a local date stays the same day both ways', () => {
  for (const date of ['2025-03-07', '2024-02-29', '2025-12-31']) {
    expect(localDateString(parseLocalDate(date))).toBe(date);
  }
  expect(localDateString(new Date(2025, 2, 7, 23, 59))).toBe('2025-03-07');
});

test('nothing later than the latest date can be chosen', () => {
  expect(clampDate('2025-04-01', '2025-03-10')).toBe('2025-03-10');
  expect(clampDate('2025-04-01')).toBe('2025-04-01');

  const open = (year: string, max?: string) =>
    listMonths('en', year, max)
      .filter((month) => !month.disabled)
      .map((month) => month.label);
  expect(open('2025', '2025-03-10')).toEqual(['Jan', 'Feb', 'Mar']);
  expect(open('2024', '2025-03-10')).toHaveLength(12);
  expect(open('2026')).toHaveLength(12);
});
