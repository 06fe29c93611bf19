import { useGoBack } from './useGoBack';
import { useWhenInFront } from './useWhenInFront';

/** Back, once the work of a screen is done. */
export function useLeaveScreen() {
  const goBack = useGoBack();
  const whenInFront = useWhenInFront();
  return () => whenInFront(goBack);
}
