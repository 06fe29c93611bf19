import type { ReactNode } from 'react';
import { View, type TextStyle } from 'react-native';
import { Text } from '@/ui/Text';

interface ListRowProps {
  /** Null for a bullet. */
  number: number | null;
  style: TextStyle;
  children: ReactNode;
}

export function ListRow({ number, style, children }: ListRowProps) {
  return (
    <View className="flex-row">
      <Text aria-hidden={number === null} style={style}>{number === null ? '•  ' : `${number}. `}</Text>
      <View className="flex-1">{children}</View>
    </View>
  );
}
