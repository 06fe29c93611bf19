import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';

/** The buttons between the search field and the list. */
export function BarPill({ className, ...props }: Omit<ComponentProps<typeof Pressable>, 'style'>) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      hitSlop={6}
      className={cn('h-9 flex-row items-center gap-1.5 rounded-full border px-2.5 active:opacity-70', className)}
      style={{ backgroundColor: colors.surface, borderColor: colors.border }}
      {...props}
    />
  );
}
