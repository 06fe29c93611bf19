import { useEffect, useRef } from 'react';

/** Whether a screen is still there, in front or beneath another one. */
export function useIsHere() {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return () => isHere.current;
}
