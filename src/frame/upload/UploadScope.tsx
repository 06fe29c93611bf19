import { createContext, useEffect, useId, useMemo, useState, type ReactNode } from 'react';

const createScope = (id: string, signal: AbortSignal) => ({ mutationKey: ['upload', id], signal });

export const UploadScopeContext = createContext(createScope('', new AbortController().signal));

/** Around a screen, or a sheet: what is uploaded in there ends with it, and only the forms in there wait for that. */
export function UploadScope({ children }: { children: ReactNode }) {
  const id = useId();
  const [end] = useState(() => new AbortController());
  useEffect(() => () => end.abort(), [end]);
  const scope = useMemo(() => createScope(id, end.signal), [id, end]);
  return <UploadScopeContext value={scope}>{children}</UploadScopeContext>;
}
