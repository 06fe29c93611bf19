import type { ComponentProps, ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { cn } from '@/theme/cn';
import { tv } from '@/theme/tv';
import { TextClassContext } from './Text';

export const badgeVariants = tv({
  base: 'self-start rounded-full',
  variants: {
    variant: {
      default: 'bg-primary',
      secondary: 'bg-muted',
      destructive: 'bg-destructive',
      outline: 'border border-border',
    },
    size: { sm: 'px-2 py-0.5', default: 'px-2.5 py-1', lg: 'px-3 py-1.5' },
  },
  defaultVariants: { variant: 'default', size: 'default' },
});

export const badgeTextVariants = tv({
  base: 'font-medium',
  variants: {
    variant: {
      default: 'text-primary-foreground',
      secondary: 'text-muted-foreground',
      destructive: 'text-destructive-foreground',
      outline: 'text-foreground',
    },
    size: { sm: 'text-[10px]', default: 'text-xs', lg: 'text-sm' },
  },
  defaultVariants: { variant: 'default', size: 'default' },
});

interface BadgeLook {
  variant?: 'default' | 'secondary' | 'destructive' | 'outline';
  size?: 'sm' | 'default' | 'lg';
  className?: string;
  textClassName?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pill for a short state or count. The words come as a `Text` child. */
export function Badge({ variant, size, className, textClassName, style, children }: BadgeLook) {
  return (
    <TextClassContext.Provider value={cn(badgeTextVariants({ variant, size }), textClassName)}>
      <View className={cn(badgeVariants({ variant, size }), className)} style={[{ borderCurve: 'continuous' }, style]}>
        {children}
      </View>
    </TextClassContext.Provider>
  );
}

type PressableBadgeProps = BadgeLook & Omit<ComponentProps<typeof Pressable>, keyof BadgeLook>;

export function PressableBadge({ variant, size, className, textClassName, style, ...props }: PressableBadgeProps) {
  return (
    <TextClassContext.Provider value={cn(badgeTextVariants({ variant, size }), textClassName)}>
      <Pressable
        role="button"
        className={cn(badgeVariants({ variant, size }), 'active:opacity-80', className)}
        style={[{ borderCurve: 'continuous' }, style]}
        {...props}
      />
    </TextClassContext.Provider>
  );
}
