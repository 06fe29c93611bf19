import { localDateString } from '@/ui/format/localDate';

/** The device's date and time, as in 2024-03-07 09:05; nothing for a time that can't be read. */
export function minuteText(value: Date | string): string {
  const time = new Date(value);
  if (Number.isNaN(time.getTime())) return '';
  return `${localDateString(time)} ${time.toTimeString().slice(0, 5)}`;
}
