import { renderHook } from '@testing-library/react-native';
import type { ComponentRef } from 'react';
import { TextInput, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { useFieldFrame } from './useFieldFrame';
import { useKeepFocusedInputVisible } from './useKeepFocusedInputVisible';

/** A view of that place on the screen, with the other ones in it. */
const at = (top: number, height: number, ...inside: unknown[]) => ({
  contains: (other: unknown) => inside.includes(other),
  measureInWindow: (answer: (x: number, y: number, width: number, height: number) => void) =>
    answer(0, top, 390, height),
});

const focus = (field: ReturnType<typeof at>) =>
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);

async function openPage(...fields: unknown[]) {
  const scrollTo = jest.fn();
  const { result } = await renderHook(useKeepFocusedInputVisible);
  const area = { getNativeScrollRef: () => at(100, 400, ...fields), scrollTo };
  result.current.ref.current = area as unknown as ComponentRef<typeof ScrollView>;
  const layOut = (height: number) =>
    result.current.onLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
  return { scrollTo, layOut, props: result.current };
}

test('only an area that shrinks over the focused field scrolls on, until the field stands 16 above its end', async () => {
  const hidden = at(460, 48);
  const visible = at(436, 48);
  const { scrollTo, layOut, props } = await openPage(hidden, visible);
  const beneath = await openPage();

  focus(hidden);
  layOut(700);
  expect(scrollTo).not.toHaveBeenCalled();
  props.onScroll({ nativeEvent: { contentOffset: { y: 50 } } } as never);
  layOut(400);
  expect(scrollTo.mock.calls).toEqual([[{ y: 50 + 24, animated: true }]]);

  layOut(700);
  focus(visible);
  layOut(400);
  expect(scrollTo).toHaveBeenCalledTimes(1);

  focus(hidden);
  beneath.layOut(700);
  beneath.layOut(400);
  expect(beneath.scrollTo).not.toHaveBeenCalled();
});

test('suggestions that open under a field come into view with it, as far as the field stays there', async () => {
  const field = at(430, 36);
  const { scrollTo } = await openPage(field);
  const { result } = await renderHook(useFieldFrame);
  focus(field);

  result.current.ref.current = at(420, 200, field) as never;
  result.current.onLayout();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 420 + 200 + 16 - 500, animated: true });
  result.current.ref.current = at(420, 600, field) as never;
  result.current.onLayout();
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 320, animated: true });

  // A picture above has loaded while somebody reads: the frame is as high as before, and only stands further down. Or an
  // answer that they have sent has arrived, and the frame gets lower.
  const layOut = (height: number) => result.current.onLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
  layOut(600);
  scrollTo.mockClear();
  layOut(600);
  layOut(540);
  expect(scrollTo).not.toHaveBeenCalled();
});
