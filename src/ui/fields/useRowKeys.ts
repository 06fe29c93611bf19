import { useState } from 'react';

/**
 * Keys for rows that have none of their own. With their places as keys, whoever writes in a row would go on in the next
 * one when a row above it is taken out.
 */
export function useRowKeys(count: number) {
  const [taken, setTaken] = useState<readonly number[]>([]);
  const [added, setAdded] = useState<number>();
  const next = count + taken.length;
  const keys = Array.from({ length: next }, (_, key) => key).filter((key) => !taken.includes(key));
  return {
    keys,
    /** For the row's `AskedInput`. */
    isAskedFor: (index: number) => keys[index] === added,
    /** To be called when somebody adds a row at the end. */
    add: () => setAdded(next),
    /** To be called with the row's place when it is taken out. */
    takeOut: (index: number) => setTaken([...taken, keys[index]!]),
  };
}
