import { useTranslation } from 'react-i18next';

/**
 * Hours as typed into whole minutes; null for none. The phone's own number keys may write "1,5". What is no number
 * stays none, and the service refuses it.
 */
export function hoursToMinutes(text: string): number | null {
  return text === '' ? null : Math.round(Number(text.replace(',', '.')) * 60);
}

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
