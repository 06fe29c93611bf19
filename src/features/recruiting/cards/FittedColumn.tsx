import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { px } from './measures';

interface FittedColumnProps {
  /** Where it stands on the card, in pixels of the saved picture. */
  left: number;
  top: number;
  width: number;
  height: number;
  children: ReactNode;
}

/** A column of a card. What is fuller than there is room for is drawn smaller as a whole, so that nothing is cut off. */
export function FittedColumn({ left, top, width, height, children }: FittedColumnProps) {
  const [needed, setNeeded] = useState(0);
  const scale = Math.min(1, px(height) / Math.max(1, needed));
  return (
    <View style={{ position: 'absolute', left: px(left), top: px(top), width: px(width), height: px(height) }}>
      <View
        onLayout={({ nativeEvent }) => setNeeded(nativeEvent.layout.height)}
        style={{ minHeight: px(height), transformOrigin: 'top', transform: [{ scale }] }}
      >
        {children}
      </View>
    </View>
  );
}
