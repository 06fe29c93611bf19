import { useNavigation } from 'expo-router';
import { useEffect, type RefObject } from 'react';

// Screens that already stand report no end of a transition. None takes longer than this.
const LONGEST_TRANSITION = 600;
const REST = 80;

interface FocusWhenSettledProps {
  field: RefObject<{ focus(): void } | null>;
}

/** Brings the keyboard up once the screen has slid in: together the two stutter. */
export function FocusWhenSettled({ field }: FocusWhenSettledProps) {
  const navigation = useNavigation();
  useEffect(() => {
    const focus = () => field.current?.focus();
    let timer = setTimeout(focus, LONGEST_TRANSITION);
    const unsubscribe = navigation.addListener('transitionEnd' as never, () => {
      clearTimeout(timer);
      timer = setTimeout(focus, REST);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [field, navigation]);
  return null;
}
