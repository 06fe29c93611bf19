import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type {
  LayoutChangeEvent,
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

/** Leaves a piece of the next one in sight. */
const MARGIN = 48;

/**
 * For a row of choices that may be wider than its place: brings the current one into sight, also when it changes. The
 * row takes `row`, each choice `placeOf` its key as `onLayout`.
 */
export function useReveal(active: string) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const room = useRef(0);
  const scrolled = useRef(0);
  const places = useRef(new Map<string, LayoutRectangle>());

  const reveal = (animated: boolean) => {
    const place = places.current.get(active);
    if (!place || !room.current) return;
    const least = place.x + place.width + MARGIN - room.current;
    const most = Math.max(0, place.x - MARGIN);
    const x = Math.min(Math.max(scrolled.current, least), most);
    if (x !== scrolled.current) ref.current?.scrollTo({ x, animated });
  };
  const follow = useEffectEvent(() => reveal(true));
  useEffect(() => follow(), [active]);

  return {
    row: {
      ref,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        room.current = nativeEvent.layout.width;
        reveal(false);
      },
      scrollEventThrottle: 64,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        scrolled.current = nativeEvent.contentOffset.x;
      },
    },
    placeOf: (key: string) => (event: LayoutChangeEvent) => {
      const isFirst = !places.current.has(key);
      places.current.set(key, event.nativeEvent.layout);
      if (key === active) reveal(!isFirst);
    },
  };
}
