import { useNavigation } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { ApiQueries } from './ApiProvider';
import { queryClient } from './queryClient';
import { addScreen, createScreenClient } from './screenReads';

/** For the `screenLayout` of a navigator: whoever comes back to a screen finds what has changed meanwhile. */
export function ScreenQueries({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const [{ client, asked }] = useState(() => createScreenClient(queryClient));
  useEffect(() => {
    const removeScreen = addScreen({ asked, isShown: () => navigation.isFocused() });
    const stopListening = navigation.addListener('focus', () => {
      void client.refetchQueries(
        { type: 'active', predicate: ({ queryHash, state }) => state.isInvalidated && asked.has(queryHash) },
        { cancelRefetch: false },
      );
    });
    return () => {
      removeScreen();
      stopListening();
    };
  }, [client, asked, navigation]);
  return <ApiQueries queryClient={client}>{children}</ApiQueries>;
}
