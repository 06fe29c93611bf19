import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { tv } from '@/theme/tv';
import type { ThemeColors } from '@/theme/tokens';
import { Text, TextClassContext } from './Text';

type Variant = 'default' | 'gradient' | 'secondary' | 'destructive' | 'outline' | 'ghost' | 'link';
type Size = 'default' | 'sm' | 'lg' | 'icon';

export const buttonVariants = tv({
  base: 'flex-row items-center justify-center',
  variants: {
    variant: {
      default: 'bg-primary',
      gradient: 'overflow-hidden',
      secondary: 'bg-secondary',
      destructive: 'bg-destructive',
      outline: 'border border-border bg-card',
      ghost: 'active:bg-accent',
      link: '',
    },
    size: {
      default: 'min-h-12 px-5 py-2',
      sm: 'min-h-9 px-3 py-1.5',
      lg: 'min-h-14 px-8 py-3',
      icon: 'h-10 w-10',
    },
    pill: { true: 'rounded-full', false: 'rounded-xl' },
    disabled: { true: 'opacity-50' },
  },
  defaultVariants: { variant: 'default', size: 'default', pill: false },
});

export const buttonTextVariants = tv({
  base: 'shrink text-center font-medium',
  variants: {
    variant: {
      default: 'text-primary-foreground',
      gradient: 'font-semibold text-white',
      secondary: 'text-secondary-foreground',
      destructive: 'text-destructive-foreground',
      outline: 'text-foreground',
      ghost: 'text-foreground',
      link: 'text-primary underline',
    },
    size: { default: 'text-base', sm: 'text-sm', lg: 'text-lg', icon: 'text-base' },
  },
  defaultVariants: { variant: 'default', size: 'default' },
});

const SPINNER: Record<Variant, (colors: ThemeColors) => string> = {
  default: (colors) => colors.primaryForeground,
  gradient: () => '#ffffff',
  secondary: (colors) => colors.secondaryForeground,
  destructive: (colors) => colors.destructiveForeground,
  outline: (colors) => colors.foreground,
  ghost: (colors) => colors.foreground,
  link: (colors) => colors.foreground,
};

const TOUCH_MARGIN: Record<Size, number> = { default: 0, sm: 4, lg: 0, icon: 2 };

interface ButtonProps extends Omit<ComponentProps<typeof Pressable>, 'children' | 'style'> {
  variant?: Variant;
  size?: Size;
  /** Fully curved ends. Gradient buttons have them unless told otherwise. */
  pill?: boolean;
  isLoading?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  variant = 'default',
  size = 'default',
  pill,
  isLoading = false,
  disabled,
  children,
  className,
  style,
  ...props
}: ButtonProps) {
  const { colors } = useTheme();
  const isPill = pill ?? variant === 'gradient';
  const isOff = disabled === true || isLoading;
  const isText = typeof children === 'string' || typeof children === 'number';
  return (
    <Pressable
      role="button"
      // The spinner takes the text's place, but not the name.
      aria-label={isLoading && typeof children === 'string' ? children : undefined}
      aria-disabled={isOff}
      aria-busy={isLoading}
      disabled={isOff}
      hitSlop={TOUCH_MARGIN[size]}
      className={cn(buttonVariants({ variant, size, pill: isPill, disabled: isOff }), className)}
      style={({ pressed }) => [styles.corners, pressed && styles.pressed, style]}
      {...props}
    >
      {variant === 'gradient' && (
        <LinearGradient
          colors={[colors.btnGradientFrom, colors.btnGradientTo]}
          start={{ x: 0.2, y: 0.1 }}
          end={{ x: 0.85, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <TextClassContext.Provider value={buttonTextVariants({ variant, size })}>
        {/* A text keeps its room, or the buttons beside it would slide under the finger. */}
        {isText && <Text style={isLoading && styles.hidden}>{children}</Text>}
        {!isText && !isLoading && children}
        {isLoading && (
          <ActivityIndicator
            size="small"
            color={SPINNER[variant](colors)}
            style={isText && StyleSheet.absoluteFill}
          />
        )}
      </TextClassContext.Provider>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  corners: { borderCurve: 'continuous' },
  pressed: { opacity: 0.85 },
});
