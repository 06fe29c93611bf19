import { useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

/** A browser scrolls to the focused field by itself. */
export function useKeepFocusedInputVisible() {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  return { ref };
}
