import { TextInput } from 'react-native';

// The phone's screen reader moves by itself when what it read goes out of reach.

export function rememberFocus(): () => void {
  return () => undefined;
}

export function moveFocusInto(_box: unknown): void {}

export const isFocusedField = (target: unknown) => !!target && target === TextInput.State.currentlyFocusedInput();
