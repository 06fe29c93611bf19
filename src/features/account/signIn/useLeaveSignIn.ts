import { useNavigation, useRouter } from 'expo-router';

/** Closes the whole sign-in group, however many of its screens lie on each other: back to where people came from. */
export function useLeaveSignIn() {
  const router = useRouter();
  const root = useNavigation('/');
  return () => {
    if (root.getState()?.index) root.goBack();
    else router.replace('/(drawer)/(tabs)');
  };
}
