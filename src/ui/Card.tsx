import type { ComponentProps } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { flatCardStyle } from './flatCardStyle';
import { TextClassContext } from './Text';

const PANEL = 'rounded-2xl bg-card p-4';

type ViewProps = ComponentProps<typeof View>;

export function Card({ className, style, ...props }: ViewProps) {
  return <View className={cn(PANEL, className)} style={[usePanelShadow(), style]} {...props} />;
}

interface PressableCardProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

export function PressableCard({ className, style, ...props }: PressableCardProps) {
  return (
    <Pressable
      className={cn(PANEL, 'active:opacity-80', className)}
      style={[usePanelShadow(), style]}
      {...props}
    />
  );
}

export function CardHeader({ className, ...props }: ViewProps) {
  return <View className={cn('gap-1.5 pb-3', className)} {...props} />;
}

export function CardTitle(props: ViewProps) {
  return (
    <TextClassContext.Provider value="text-lg leading-none font-semibold tracking-tight text-card-foreground">
      <View {...props} />
    </TextClassContext.Provider>
  );
}

export function CardDescription(props: ViewProps) {
  return (
    <TextClassContext.Provider value="text-sm text-muted-foreground">
      <View {...props} />
    </TextClassContext.Provider>
  );
}

export function CardContent(props: ViewProps) {
  return <View {...props} />;
}

export function CardFooter({ className, ...props }: ViewProps) {
  return <View className={cn('flex-row items-center pt-3', className)} {...props} />;
}

/** Without what `PANEL` says already, which a caller's classes may change. */
function usePanelShadow() {
  const { colors, isDark } = useTheme();
  const { backgroundColor: _ground, borderRadius: _corners, ...shadow } = flatCardStyle(colors, isDark);
  return shadow;
}
