import { useEffect, useRef, type ComponentRef } from 'react';
import {
  TextInput,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { frameAround, onNewHeight } from './fieldFrames';

/** Between the focused field and the keyboard. */
const MARGIN = 16;

/** For a scroll area that shrinks when the keyboard opens: scrolls on until the focused field shows again. */
export function useKeepFocusedInputVisible() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const height = useRef(0);

  function revealFocusedInput() {
    const input = TextInput.State.currentlyFocusedInput();
    const area = ref.current?.getNativeScrollRef();
    // The screens beneath have areas too.
    if (!input || !area?.contains(input)) return;
    const shown = frameAround(input) ?? input;
    shown.measureInWindow((_x, top, _width, shownHeight) => {
      area.measureInWindow((_areaX, areaTop, _areaWidth, areaHeight) => {
        const overshoot = top + shownHeight + MARGIN - (areaTop + areaHeight);
        // What is higher than the area shows from its start.
        const distance = Math.min(overshoot, top - areaTop);
        if (distance > 0) ref.current?.scrollTo({ y: offset.current + distance, animated: true });
      });
    });
  }

  useEffect(() => onNewHeight(revealFocusedInput), []);

  return {
    ref,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const isShrinking = nativeEvent.layout.height < height.current;
      height.current = nativeEvent.layout.height;
      if (isShrinking) revealFocusedInput();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 16,
  };
}
