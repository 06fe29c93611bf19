import { create } from 'zustand';
import { useAuthStore } from './authStore';

const useCount = create(() => ({ signOuts: 0 }));

useAuthStore.subscribe(({ personId }, { personId: previous }) => {
  if (previous && previous !== personId) useCount.setState(({ signOuts }) => ({ signOuts: signOuts + 1 }));
});

/**
 * How many members have left since the start: a `key` for what people type into and leave open. The next person on the
 * device finds nothing of theirs, while a guest who signs in on the way keeps what they had.
 */
export const useSignOutCount = () => useCount((state) => state.signOuts);
