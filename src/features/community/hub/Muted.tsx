import { Text } from '@/ui/Text';

export function Muted({ children }: { children: string }) {
  return (
    <Text size="sm" className="text-muted-foreground">
      {children}
    </Text>
  );
}
