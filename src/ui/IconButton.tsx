import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme, type ThemeValue } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { flatCardStyle } from './flatCardStyle';

const LOOKS = {
  ghost: () => ({}),
  surface: ({ colors, isDark }: ThemeValue) => {
    const { borderRadius: _, ...raised } = flatCardStyle(colors, isDark);
    return { ...raised, borderWidth: 1, borderColor: colors.border };
  },
  tinted: ({ colors }: ThemeValue) => ({ backgroundColor: colors.tint10 }),
} satisfies Record<string, (theme: ThemeValue) => ViewStyle>;

interface IconButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  children: ReactNode;
  variant?: keyof typeof LOOKS;
  style?: StyleProp<ViewStyle>;
}

export function IconButton({ children, variant = 'ghost', className, style, ...props }: IconButtonProps) {
  const theme = useTheme();
  return (
    <Pressable
      role="button"
      className={cn('h-11 w-11 items-center justify-center rounded-full', className)}
      style={({ pressed }) => [
        { borderCurve: 'continuous' },
        LOOKS[variant](theme),
        pressed && { opacity: 0.72 },
        style,
      ]}
      {...props}
    >
      {children}
    </Pressable>
  );
}
