import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

// A browser makes room for its keyboard by itself.

export function KeyboardProvider({ children }: { children: ReactNode }) {
  return children;
}

export function KeyboardAvoidingView({ behavior: _, ...props }: ViewProps & { behavior?: 'padding' }) {
  return <View {...props} />;
}
