import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/Text';

export function FilterSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-2.5 border-b border-border px-4 py-4">
      <Text role="heading" weight="semibold" className="text-[13px] text-muted-foreground">
        {title}
      </Text>
      {children}
    </View>
  );
}
