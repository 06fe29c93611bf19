import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** Which of several banners is in view. */
export function Dots({ count, active }: { count: number; active: number }) {
  const { colors } = useTheme();
  if (count < 2) return null;
  return (
    <View aria-hidden className="flex-row justify-center gap-1.5">
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          className="h-1.5 rounded-[3px]"
          style={
            index === active
              ? { width: 16, backgroundColor: colors.primary }
              : { width: 6, backgroundColor: colors.ink300 }
          }
        />
      ))}
    </View>
  );
}
