import { DeviceEventEmitter } from 'react-native';
import { openKeyboard } from './openKeyboard';

jest.useFakeTimers();

test.each([
  ['closed', ['blur', 'focus']],
  ['open', ['focus']],
])('a field under a %s keyboard gets it, also if it has the focus', (keyboard, expected) => {
  const asked: string[] = [];
  const field = { blur: () => asked.push('blur'), focus: () => asked.push('focus') };
  DeviceEventEmitter.emit(keyboard === 'open' ? 'keyboardDidShow' : 'keyboardDidHide', {});

  openKeyboard({ current: field });
  expect(asked).toEqual([]); // one that has just come can't open it yet
  jest.runAllTimers();
  expect(asked).toEqual(expected);
});
