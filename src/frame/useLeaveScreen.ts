import { useNavigation } from 'expo-router';
import { useCallback } from 'react';
import { useGoBack } from './useGoBack';

/** Back, once the work of a screen is done. Who has left it in the meantime stays where they went. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  return useCallback(() => {
    if (navigation.isFocused()) goBack();
  }, [navigation, goBack]);
}
