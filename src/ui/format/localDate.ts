// A local date is a calendar day written YYYY-MM-DD. Compared as texts, such dates are in their order.

export function localDateString(date: Date): string {
  return [pad(date.getFullYear(), 4), pad(date.getMonth() + 1, 2), pad(date.getDate(), 2)].join('-');
}

const pad = (number: number, length: number) => String(number).padStart(length, '0');

/** Noon of that day, so that a change of clocks doesn't move it to its neighbour. */
export function parseLocalDate(text: string): Date {
  return new Date(`${text}T12:00:00`);
}

export function clampDate(text: string, max?: string): string {
  return max && text > max ? max : text;
}
