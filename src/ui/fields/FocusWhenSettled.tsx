import { useNavigation, type NativeStackNavigationProp } from 'expo-router';
import type { ParamListBase } from 'expo-router/react-navigation';
import { useEffect, type RefObject } from 'react';

// Screens that already stand report no end of a transition. None takes longer than this.
const LONGEST_TRANSITION = 600;
const REST = 80;

interface FocusWhenSettledProps {
  field: RefObject<{ focus(): void } | null>;
}

/** Brings the keyboard up once the screen has slid in: together the two stutter. */
export function FocusWhenSettled({ field }: FocusWhenSettledProps) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  useEffect(() => {
    const focusIn = (pause: number) =>
      setTimeout(() => {
        // Once only: the screen also reports when another one has covered it, and when it is back in front.
        unsubscribe();
        field.current?.focus();
      }, pause);
    let timer = focusIn(LONGEST_TRANSITION);
    const unsubscribe = navigation.addListener('transitionEnd', ({ data }) => {
      clearTimeout(timer);
      if (!data.closing) timer = focusIn(REST);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [field, navigation]);
  return null;
}
