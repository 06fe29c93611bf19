import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Text } from '@/ui/Text';

export function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView className="flex-1 bg-background" contentContainerClassName="gap-6 p-4 pb-10">
      {children}
    </ScrollView>
  );
}

/** A component in one or more of its states, under a line that names them. */
export function Sample({ title, row = false, children }: { title: string; row?: boolean; children: ReactNode }) {
  return (
    <View className="gap-2">
      <Text size="xs" className="text-muted-foreground">
        {title}
      </Text>
      <View className={row ? 'flex-row flex-wrap items-center gap-3' : 'gap-3'}>{children}</View>
    </View>
  );
}
