import { useNavigation } from 'expo-router';
import { useEffect, useState, type ReactNode } from 'react';
import { ApiQueries } from './ApiProvider';
import { hasOutlived } from './keepHeld';
import { queryClient } from './queryClient';
import { addScreen, createScreenClient } from './screenReads';
import { HoldScreen } from './useHoldScreen';

/** For the `screenLayout` of a navigator: whoever comes back to a screen finds what has changed meanwhile. */
export function ScreenQueries({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const [{ client, asked, holds, hold }] = useState(createHoldableClient);
  useEffect(() => {
    const removeScreen = addScreen({ asked, isShown: () => navigation.isFocused(), isHeld: () => holds.size > 0 });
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
  }, [client, asked, holds, navigation]);
  return (
    <HoldScreen value={hold}>
      <ApiQueries queryClient={client}>{children}</ApiQueries>
    </HoldScreen>
  );
}

function createHoldableClient() {
  const { client, asked } = createScreenClient(queryClient);
  const holds = new Set<symbol>();

  function hold() {
    const id = Symbol('hold');
    holds.add(id);
    return () => {
      holds.delete(id);
      if (holds.size > 0) return;
      // Nothing unsaved is left: the page may show that its record was deleted.
      void client.refetchQueries({
        type: 'active',
        predicate: (query) => hasOutlived(query) && asked.has(query.queryHash),
      });
    };
  }

  return { client, asked, holds, hold };
}
