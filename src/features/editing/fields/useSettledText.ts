import { useEffect, useState } from 'react';

/** The text without blanks around it, as it was when the typing last paused. */
export function useSettledText(text: string, pause: number) {
  const trimmed = text.trim();
  const [settled, setSettled] = useState(trimmed);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(trimmed), pause);
    return () => clearTimeout(timer);
  }, [trimmed, pause]);
  return settled;
}
