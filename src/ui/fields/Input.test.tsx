import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Input } from './Input';

const closeKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

test('whoever closes the keyboard over a field has finished there, though it keeps the focus', async () => {
  const onDone = jest.fn();
  await render(<Input placeholder="Tag" onDone={onDone} />);
  const field = screen.getByPlaceholderText('Tag');

  await closeKeyboard();
  expect(onDone).not.toHaveBeenCalled();

  await fireEvent(field, 'focus');
  await closeKeyboard();
  expect(onDone).toHaveBeenCalledTimes(1);

  await fireEvent(field, 'blur');
  await closeKeyboard();
  expect(onDone).toHaveBeenCalledTimes(2);
});
