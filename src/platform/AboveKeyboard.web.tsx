/** A browser ends above its keyboard. */
export { View as AboveKeyboard } from 'react-native';
