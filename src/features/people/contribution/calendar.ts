const DAY = 86_400_000;
/** Days begin at midnight of UTC+8, wherever people are. */
const LEDGER_OFFSET = 8 * 3_600_000;

export interface CalendarCell {
  day: string;
  count: number;
  /** From 0 for nothing to 4. */
  level: number;
}

/** Seven days from Sunday on; null for those to come. */
export type CalendarWeek = (CalendarCell | null)[];

export const todayInLedger = (now: number) => dayOf(now + LEDGER_OFFSET);

/** The weeks up to that of `today`, the oldest first. */
export function buildCalendar(
  days: readonly { day: string; count: number }[],
  today: string,
  weeks: number,
): CalendarWeek[] {
  const counts = new Map(days.map(({ day, count }) => [day, count]));
  const max = Math.max(0, ...counts.values());
  const end = Date.parse(`${today}T00:00:00Z`);
  const start = end - (new Date(end).getUTCDay() + 7 * (weeks - 1)) * DAY;
  const cellAt = (time: number) => {
    if (time > end) return null;
    const day = dayOf(time);
    const count = counts.get(day) ?? 0;
    return { day, count, level: levelOf(count, max) };
  };
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => cellAt(start + (7 * week + weekday) * DAY)),
  );
}

export const levelOf = (count: number, max: number) =>
  count <= 0 || max <= 0 ? 0 : Math.min(4, Math.ceil((count / max) * 4));

export const activeDays = (weeks: readonly CalendarWeek[]) =>
  weeks.flat().filter((cell) => cell && cell.count > 0).length;

const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);
