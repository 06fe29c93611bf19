import { localDateString } from '@/ui/localDate';

/** The device's date and time, as in 2024-03-07 09:05; nothing for a time that can't be read. */
export function minuteText(value: Date | string): string {
  const time = new Date(value);
  if (Number.isNaN(time.getTime())) return '';
  return `${localDateString(time)} ${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
