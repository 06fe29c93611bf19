import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';

/**
 * Tells late answers whether their screen is still here, and in front. `isFocused()` alone goes by a key that the router
 * may give to the next screen once people have gone back.
 */
export function useIsInFront() {
  const navigation = useNavigation();
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return () => isHere.current && navigation.isFocused();
}
