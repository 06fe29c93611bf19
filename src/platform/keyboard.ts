/** `KeyboardAvoidingView` measures from its parent, which therefore has to begin at the top of the screen. */
export { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';
