import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { messageOf } from '@/frame/api/messageOf';
import { LoadError } from './LoadError';
import { Missing } from './Missing';
import { useIsGone } from './useIsGone';

interface LoadedProps<Data> {
  /** Some procedures answer null for a record that isn't there. */
  query: { data: Data | null | undefined; error: unknown };
  /** Holds the place of what is being loaded. */
  skeleton: ReactElement;
  /** Said of a record that isn't there, or not any more, in place of the service's own words. An empty text: the general ones. */
  missing?: string;
  children: (data: Data) => ReactNode;
}

/** What a page came for: its skeleton first, then the thing itself, or why it isn't there and what can be done. */
export function Loaded<Data>({ query: { data, error }, skeleton, missing, children }: LoadedProps<Data>) {
  const { t } = useTranslation();
  const isGone = useIsGone({ data, error });
  if (isGone) return <Missing title={missing ?? (error ? messageOf(error, t) : undefined)} />;
  if (data !== undefined && data !== null) return children(data);
  return error || data === null ? <LoadError error={error} /> : skeleton;
}
