import { useRef, type ComponentRef } from 'react';
import { useWindowDimensions, type LayoutChangeEvent, type ScrollView } from 'react-native';

/** Leaves a piece of the next one in sight. */
const MARGIN = 48;

/**
 * For a row that goes on beyond the screen's edge: `reveal` is the `onLayout` of the current choice, which may lie out
 * there. `start` is where the row begins.
 */
export function useReveal(start = 0) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const room = useWindowDimensions().width - start;
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const end = layout.x + layout.width + MARGIN;
    if (end > room) row.current?.scrollTo({ x: end - room, animated: false });
  };
  return { row, reveal };
}
