import { localDateString } from './localDate';
import { useClock } from './useClock';

/** The local date, also after midnight. */
export const useToday = () => useClock(() => localDateString(new Date()));
