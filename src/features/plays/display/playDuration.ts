import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';

/** Hours as typed into whole minutes; null for none. The phone's own number keys may write "1,5". */
export function hoursToMinutes(text: string): number | null {
  return Math.round(Number(text.replace(',', '.')) * 60) || null;
}

/** Two decimals are enough to come back as the same minute. */
export const minutesToHours = (minutes: number | null) => (minutes ? String(Number((minutes / 60).toFixed(2))) : '');

/** Whether this may stand in a field for hours, also half typed. */
export const isHours = (text: string) =>
  /^\d*[.,]?\d{0,2}$/.test(text) && (hoursToMinutes(text) ?? 0) <= PLAY_LIMITS.minutes;

/** Writes minutes as "2h 30m" in the app's language. */
export function useDuration() {
  const { t } = useTranslation('people');
  return (total: number) => {
    const hours = Math.floor(total / 60);
    const minutes = total % 60;
    if (hours === 0) return t('play.minutes', { count: minutes });
    if (minutes === 0) return t('play.hours', { count: hours });
    return t('play.hours_minutes', { hours, minutes });
  };
}
