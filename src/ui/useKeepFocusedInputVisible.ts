import { useRef, type ComponentRef } from 'react';
import {
  TextInput,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

/** Between the focused field and the keyboard. */
const MARGIN = 16;

/** For a scroll area that shrinks when the keyboard opens: scrolls on until the focused field shows again. */
export function useKeepFocusedInputVisible() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const height = useRef(0);

  function revealFocusedInput() {
    // A browser doesn't know this one, and scrolls to the field by itself.
    const input = TextInput.State.currentlyFocusedInput?.();
    const area = ref.current?.getNativeScrollRef();
    input?.measureInWindow((_x, inputTop, _width, inputHeight) => {
      area?.measureInWindow((_areaX, areaTop, _areaWidth, areaHeight) => {
        const overshoot = inputTop + inputHeight + MARGIN - (areaTop + areaHeight);
        if (overshoot > 0) ref.current?.scrollTo({ y: offset.current + overshoot, animated: true });
      });
    });
  }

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
