import { useEffect, useState, type ReactNode } from 'react';
import { ApiQueries } from './ApiProvider';
import { queryClient } from './queryClient';
import { addScreen, createScreenClient } from './screenReads';

/** Around all screens. The sheets that open over them are in sight, also when a covered screen has read the same. */
export function SurroundingQueries({ children }: { children: ReactNode }) {
  const [{ client, asked }] = useState(() => createScreenClient(queryClient));
  useEffect(() => addScreen({ asked, isShown: () => true }), [asked]);
  return <ApiQueries queryClient={client}>{children}</ApiQueries>;
}
