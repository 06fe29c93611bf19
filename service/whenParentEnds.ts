/**
 * npm doesn't pass on every way of being ended, and a forgotten server would keep its port. Only the process
 * that npm itself starts notices: run it by `node --import tsx`, since the command `tsx` puts one more in
 * between.
 */
export function whenParentEnds(end: () => void) {
  const parent = process.ppid;
  const watch = setInterval(() => {
    if (process.ppid === parent) return;
    clearInterval(watch);
    end();
  }, 1000);
  watch.unref();
}
