import { create } from 'zustand';
import { useAuthStore } from './authStore';

const useCount = create(() => ({ departures: 0 }));

useAuthStore.subscribe(({ personId }, { personId: previous }) => {
  if (previous && previous !== personId) useCount.setState(({ departures }) => ({ departures: departures + 1 }));
});

/**
 * How many members have left since the start: a `key` for what people type into and leave open. The next person on the
 * device finds nothing of theirs, while a guest who signs in on the way keeps what they had.
 */
export const useDepartures = () => useCount((state) => state.departures);
