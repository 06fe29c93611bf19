import type { ReactNode } from 'react';
import { LoadError } from '@/ui/screen/LoadError';
import { Spinner } from '@/ui/Spinner';

interface PickerDataProps<Data> {
  query: { data: Data | undefined; isError: boolean; error: unknown; refetch: () => Promise<unknown> };
  children: (data: Data) => ReactNode;
}

/** The choices that a section got from the service, or why there are none. */
export function PickerData<Data>({ query, children }: PickerDataProps<Data>) {
  if (query.data !== undefined) return children(query.data);
  if (query.isError) return <LoadError inline error={query.error} onRetry={query.refetch} />;
  return <Spinner className="self-start" />;
}
