import { useState } from 'react';

/**
 * Keys for rows that have none of their own. With their places as keys, whoever writes in a row would go on in another one
 * when a row above it is taken out, or this one is moved.
 */
export function useRowKeys(count: number) {
  // As of the last change. Rows that have come since count on from `next`.
  const [known, setKnown] = useState({ rows: [] as number[], next: 0 });
  const [added, setAdded] = useState<number>();
  const keys = Array.from({ length: count }, (_, at) => known.rows[at] ?? known.next + at - known.rows.length);
  const next = known.next + Math.max(0, count - known.rows.length);
  const without = (index: number) => keys.filter((_, at) => at !== index);
  return {
    keys,
    /** For the row's `AskedInput`. */
    isAskedFor: (index: number) => keys[index] === added,
    /** To be called when somebody adds a row at the end. */
    add: () => {
      setKnown({ rows: keys, next });
      setAdded(next);
    },
    /** To be called with the row's place when it is taken out. */
    takeOut: (index: number) => setKnown({ rows: without(index), next }),
    /** To be called with the row's place when it gets another one. */
    move: (from: number, to: number) => {
      const rest = without(from);
      setKnown({ rows: [...rest.slice(0, to), keys[from]!, ...rest.slice(to)], next });
    },
  };
}
