import { useSyncExternalStore } from 'react';
import { watchClock } from '@/platform/watchClock';

/**
 * What `read` makes of the clock, and still right a minute later or after a night in the background. Only where that has
 * changed is anything drawn anew.
 */
export const useClock = <Value extends string | number | boolean>(read: () => Value) =>
  useSyncExternalStore(watchClock, read);
