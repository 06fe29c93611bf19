import { Children, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** What a search field found, right under it. */
export function FoundList({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View className="overflow-hidden rounded-xl border bg-background" style={{ borderColor: colors.line }}>
      {Children.map(children, (row, index) => (
        <View style={{ borderTopWidth: index === 0 ? 0 : 1, borderColor: colors.line }}>{row}</View>
      ))}
    </View>
  );
}

export function FoundRow({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="min-h-11 flex-row items-center gap-2.5 px-3 py-2 active:bg-accent"
    >
      {children}
    </Pressable>
  );
}
