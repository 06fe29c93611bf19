import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

const MOMENT = 600;

interface SettledRowProps {
  /** The row's place in its list. Rows that are known by nothing but their place give the length of the list. */
  index: number;
  children: ReactNode;
}

/**
 * A row with buttons that take it out of its list. The next one slides under the finger, and takes no tap for a moment:
 * whoever taps again means the one that has gone.
 */
export function SettledRow({ index, children }: SettledRowProps) {
  const [settledIndex, setSettledIndex] = useState(index);
  useEffect(() => {
    const timer = setTimeout(() => setSettledIndex(index), MOMENT);
    return () => clearTimeout(timer);
  }, [index]);
  return <View style={{ maxWidth: '100%', pointerEvents: settledIndex === index ? 'auto' : 'none' }}>{children}</View>;
}
