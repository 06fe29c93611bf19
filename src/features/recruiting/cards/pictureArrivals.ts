// Longer than this nobody wants to wait for a line that has stalled.
const PATIENCE = 15_000;

const underWay = new Set<Promise<void>>();

/** Notes a picture that a card still lacks. Gives a function that tells that it has come, or can't. */
export function expectPicture() {
  let end = () => {};
  const arrival = new Promise<void>((resolve) => {
    end = resolve;
  });
  const arrive = () => {
    clearTimeout(timer);
    underWay.delete(arrival);
    end();
  };
  const timer = setTimeout(arrive, PATIENCE);
  underWay.add(arrival);
  return arrive;
}

/** What is drawn into a file before its pictures have come lacks them for good. */
export const picturesArrived = () => Promise.all(underWay);
