import { Text } from '@/ui/Text';

/** One quiet line where a list has nothing to show. */
export function ListNote({ children }: { children: string }) {
  return (
    <Text size="sm" className="py-10 text-center text-muted-foreground">
      {children}
    </Text>
  );
}
