import { act, render } from '@testing-library/react-native';
import { FocusWhenSettled } from './FocusWhenSettled';

let mockListener: ((event: { data: { closing: boolean } }) => void) | undefined;
jest.mock('expo-router', () => ({
  useNavigation: () => mockNavigation,
}));
const mockNavigation = {
  addListener: (_event: 'transitionEnd', listener: typeof mockListener) => {
    mockListener = listener;
    return () => (mockListener = undefined);
  },
};

const field = { current: { focus: jest.fn() } };
const transition = (closing: boolean) => mockListener?.({ data: { closing } });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the keyboard comes once the screen has slid in, and not again with the screens that cover it', async () => {
  await render(<FocusWhenSettled field={field} />);
  await wait(300);
  transition(false);
  await wait(79);
  expect(field.current.focus).not.toHaveBeenCalled();
  await wait(1);
  expect(field.current.focus).toHaveBeenCalledTimes(1);

  for (const closing of [true, false]) {
    transition(closing);
    await wait(1000);
  }
  expect(field.current.focus).toHaveBeenCalledTimes(1);
});

test('a screen that is covered before has no keyboard over the next one', async () => {
  await render(<FocusWhenSettled field={field} />);
  transition(true);
  await wait(1000);
  expect(field.current.focus).not.toHaveBeenCalled();
});
