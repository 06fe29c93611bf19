import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { SearchBar } from './SearchBar';

const onChangeText = jest.fn();
const onSubmit = jest.fn();
const onClear = jest.fn();

const field = () => screen.getByPlaceholderText('Enter keywords to search');
const type = (text: string) => fireEvent.changeText(field(), text);
const pressSearchKey = () => fireEvent(field(), 'submitEditing');
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const heard = () => onChangeText.mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('typing is reported once it has paused', async () => {
  await render(<SearchBar onChangeText={onChangeText} debounceMs={500} />);
  for (const text of ['a', 'as', 'ash']) await type(text);
  await wait(499);
  expect(heard()).toEqual([]);
  await wait(1);
  expect(heard()).toEqual(['ash']);
});

test('a caller that owns the text hears every change at once, and nothing twice', async () => {
  await render(<SearchBar value="" onChangeText={onChangeText} />);
  for (const text of ['a', 'as', 'ash']) await type(text);
  await wait(1000);
  expect(heard()).toEqual(['a', 'as', 'ash']);
});

test('the cross empties the field at once and drops what was waiting', async () => {
  await render(<SearchBar onChangeText={onChangeText} />);
  expect(screen.queryByLabelText('Clear')).toBeNull();
  await type('ash');
  await fireEvent.press(screen.getByLabelText('Clear'));
  await wait(1000);
  expect(heard()).toEqual(['']);
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('a caller may clear in its own way', async () => {
  await render(<SearchBar value="ash" onChangeText={onChangeText} onClear={onClear} />);
  await fireEvent.press(screen.getByLabelText('Clear'));
  expect(onClear).toHaveBeenCalledTimes(1);
  expect(heard()).toEqual([]);
});

test('the search key takes the place of the report where somebody listens to it', async () => {
  await render(<SearchBar onChangeText={onChangeText} onSubmit={onSubmit} />);
  await type('ash');
  await pressSearchKey();
  await wait(1000);
  expect(onSubmit.mock.calls).toEqual([['ash']]);
  expect(heard()).toEqual([]);
});

test('where nobody does, it reports what is waiting at once', async () => {
  await render(<SearchBar onChangeText={onChangeText} />);
  await type('ash');
  await pressSearchKey();
  expect(heard()).toEqual(['ash']);
  await pressSearchKey();
  await wait(1000);
  expect(heard()).toEqual(['ash']);
});

test('nothing is reported after the field has gone', async () => {
  const { unmount } = await render(<SearchBar onChangeText={onChangeText} />);
  await type('ash');
  await unmount();
  await wait(1000);
  expect(heard()).toEqual([]);
});
