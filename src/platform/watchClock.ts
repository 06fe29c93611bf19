import { watchForeground } from './watchForeground';

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

/** Tells each minute, and when the app comes to the front: a sleeping phone counts no minutes. Gives a function that ends it. */
export function watchClock(tell: () => void) {
  listeners.add(tell);
  stop ??= start();
  return () => {
    listeners.delete(tell);
    if (listeners.size > 0) return;
    stop?.();
    stop = undefined;
  };
}

/** One clock for all, so that what changes with a minute is drawn in one go. */
function start() {
  const tellAll = () => listeners.forEach((tell) => tell());
  const timer = setInterval(tellAll, MINUTE);
  const stopWatching = watchForeground((isInFront) => isInFront && tellAll());
  return () => {
    clearInterval(timer);
    stopWatching();
  };
}
