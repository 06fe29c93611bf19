import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

const MOMENT = 600;

interface SettledRowProps {
  /** The row's place in its list. */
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
  return <View style={{ pointerEvents: settledIndex === index ? 'auto' : 'none' }}>{children}</View>;
}
