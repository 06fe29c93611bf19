import { useNavigation } from 'expo-router';
import { useGoBack } from './useGoBack';

/** Back, once the work of a screen is done. Who has left it in the meantime stays where they went. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  return () => {
    if (navigation.isFocused()) goBack();
  };
}
