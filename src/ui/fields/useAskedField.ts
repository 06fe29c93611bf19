import { useEffect, useRef, useState, type ComponentRef } from 'react';
import type { TextInput } from 'react-native';
import { openKeyboard } from '@/platform/openKeyboard';

/** For a field that comes when somebody asks for it: what they type next belongs there, not where they wrote before. */
export function useAskedField(isAskedFor = true) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [wasAskedFor] = useState(isAskedFor);
  useEffect(() => {
    if (wasAskedFor) openKeyboard(field);
  }, [wasAskedFor]);
  return field;
}
