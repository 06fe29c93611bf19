import { useNavigation } from 'expo-router';
import { useIsHere } from './useIsHere';

/**
 * Whether people are still at this screen: for what a late answer does now or never, such as opening a sheet. What can wait
 * until they come back takes `useWhenInFront`, and what leads to another page `useOpenLater`.
 */
export function useIsInFront() {
  const navigation = useNavigation();
  // `isFocused()` goes by a key that the router may give to the next screen once people have gone back.
  const isHere = useIsHere();
  return () => isHere() && navigation.isFocused();
}
