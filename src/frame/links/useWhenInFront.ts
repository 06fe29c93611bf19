import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useIsInFront } from './useIsInFront';

/**
 * For what follows once the work of a screen is done: at once, or when people who have gone on come back to it. Who has left
 * it for good stays where they went.
 */
export function useWhenInFront() {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const waiting = useRef<() => void>(undefined);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const act = waiting.current;
        waiting.current = undefined;
        act?.();
      }),
    [navigation],
  );
  return (act: () => void) => {
    if (isInFront()) act();
    else waiting.current = act;
  };
}
