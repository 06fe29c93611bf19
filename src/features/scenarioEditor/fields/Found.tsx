import type { ReactElement } from 'react';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';

interface FoundProps {
  query: { data: unknown; error: unknown };
  /** Said when there are none. */
  none: string;
  children: ReactElement[];
}

/** The rows of a search in a sheet. Whatever fails can be tried again there: the way back would lead out of the form beneath. */
export function Found({ query: { data, error }, none, children }: FoundProps) {
  if (!data) return error ? <LoadError error={error} /> : <LoadingBlock />;
  if (children.length > 0) return children;
  return (
    <Text size="sm" className="py-8 text-center text-muted-foreground">
      {none}
    </Text>
  );
}
