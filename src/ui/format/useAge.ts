import { useTranslation } from 'react-i18next';
import { formatRelativeTime } from './formatRelativeTime';
import { useClock } from './useClock';

/** "3 hours ago", as long as that is so, for a translation that holds it. Elsewhere `Age` stands in the text. */
export function useAge(time: Date | string) {
  const { t } = useTranslation();
  return useClock(() => formatRelativeTime(time, Date.now(), t));
}
