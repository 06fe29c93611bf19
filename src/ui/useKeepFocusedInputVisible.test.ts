import { renderHook } from '@testing-library/react-native';
import type { ComponentRef } from 'react';
import { TextInput, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { useKeepFocusedInputVisible } from './useKeepFocusedInputVisible';

const at = (top: number, height: number) => ({
  measureInWindow: (answer: (x: number, y: number, width: number, height: number) => void) =>
    answer(0, top, 390, height),
});

test('only an area that shrinks over the focused field scrolls on, until the field stands 16 above its end', async () => {
  const scrollTo = jest.fn();
  const { result } = await renderHook(useKeepFocusedInputVisible);
  const area = { getNativeScrollRef: () => at(100, 400), scrollTo };
  result.current.ref.current = area as unknown as ComponentRef<typeof ScrollView>;
  const layOut = (height: number) =>
    result.current.onLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
  const focus = jest.spyOn(TextInput.State, 'currentlyFocusedInput');

  focus.mockReturnValue(at(460, 48) as never);
  layOut(700);
  expect(scrollTo).not.toHaveBeenCalled();
  result.current.onScroll({ nativeEvent: { contentOffset: { y: 50 } } } as never);
  layOut(400);
  expect(scrollTo.mock.calls).toEqual([[{ y: 50 + 24, animated: true }]]);

  layOut(700);
  focus.mockReturnValue(at(436, 48) as never);
  layOut(400);
  expect(scrollTo).toHaveBeenCalledTimes(1);
});
