import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '@/theme/cn';
import { Text } from '../Text';

interface SettingsGroupProps {
  label?: string;
  footer?: string;
  /** `SettingsRow`s, the first one marked `first`. */
  children?: ReactNode;
  className?: string;
}

export function SettingsGroup({ label, footer, children, className }: SettingsGroupProps) {
  return (
    <View className={cn('gap-2', className)}>
      {!!label && (
        <Text
          weight="semibold"
          className="px-4 text-[11px] leading-4 tracking-wider text-muted-foreground uppercase"
        >
          {label}
        </Text>
      )}
      <View className="overflow-hidden rounded-2xl bg-card" style={{ borderCurve: 'continuous' }}>
        {children}
      </View>
      {!!footer && <Text className="px-4 text-xs leading-5 text-muted-foreground">{footer}</Text>}
    </View>
  );
}
