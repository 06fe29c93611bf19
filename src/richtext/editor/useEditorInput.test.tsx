import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { TextInput } from 'react-native';
import { openKeyboard } from '@/platform/openKeyboard';
import { CoveredContext } from '@/ui/overlay/SheetHost';
import { imageBlock } from './blockEdits';
import { useEditorInput } from './useEditorInput';

jest.mock('@/platform/openKeyboard', () => ({ openKeyboard: jest.fn() }));

const field = { isFocused: () => false };
const title = {};

// Android has taken the focus from the field, which was read-only while the picture went up.
test.each([
  ['nowhere', undefined, false, 1],
  ['in the title', title, false, 0],
  ['beneath a sheet', undefined, true, 0],
])('after a picture, who writes %s gets the keyboard back or stays there', async (_, focused, isCovered, opened) => {
  jest.clearAllMocks();
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(focused as never);
  const wrapper = ({ children }: { children: ReactNode }) => <CoveredContext value={isCovered}>{children}</CoveredContext>;
  const { result } = await renderHook(() => useEditorInput('Here:', () => {}), { wrapper });
  result.current.inputProps.ref.current = field as never;
  await act(() => result.current.applyLate(imageBlock('map', 'https://a.example/map.png')));
  expect(openKeyboard).toHaveBeenCalledTimes(opened);
});
