/** Runs asynchronous steps one after another; a step that fails doesn't stop those behind it. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function inOrder<Result>(step: () => Promise<Result>): Promise<Result> {
    const result = last.then(step);
    last = result.catch(() => undefined);
    return result;
  };
}
