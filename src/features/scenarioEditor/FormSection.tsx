import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/Text';

interface FormSectionProps {
  title: string;
  hint?: string;
  children?: ReactNode;
}

/** Fields that belong together, on a card with a title. */
export function FormSection({ title, hint, children }: FormSectionProps) {
  return (
    <View className="gap-5 rounded-2xl border border-border bg-card p-4" style={{ borderCurve: 'continuous' }}>
      <View className="gap-1">
        <Text role="heading" weight="bold">
          {title}
        </Text>
        {!!hint && <Text className="text-[13px] leading-[18px] text-muted-foreground">{hint}</Text>}
      </View>
      {children}
    </View>
  );
}
