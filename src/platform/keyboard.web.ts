// A browser makes room for its keyboard by itself.
export { Fragment as KeyboardProvider } from 'react';
export { View as KeyboardAvoidingView } from 'react-native';
