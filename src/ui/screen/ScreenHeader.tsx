import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { cn } from '@/theme/cn';
import { Text } from '../Text';
import { HeaderBackButton } from './HeaderBackButton';

interface ScreenHeaderProps {
  title: string;
  /** Takes the place of the back button. */
  left?: ReactNode;
  onBackPress?: () => void;
  backLabel?: string;
  right?: ReactNode;
  /** A long title, or one beside wide buttons, takes up to three small lines. */
  dense?: boolean;
  bordered?: boolean;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

export function ScreenHeader({
  title,
  left,
  onBackPress,
  backLabel,
  right,
  dense = false,
  bordered = true,
  className,
  style,
}: ScreenHeaderProps) {
  const hasLeft = !!left || !!onBackPress;
  return (
    <View
      className={cn('h-14 flex-row items-center px-3', bordered && 'border-b border-border', className)}
      style={style}
    >
      {left ?? (onBackPress && <HeaderBackButton onPress={onBackPress} accessibilityLabel={backLabel} />)}
      <Text
        role={title ? 'heading' : undefined}
        size={dense ? 'sm' : 'lg'}
        weight="semibold"
        numberOfLines={dense ? 3 : 1}
        className={cn('flex-1', dense && 'leading-4', hasLeft && 'ml-1')}
      >
        {title}
      </Text>
      {right && <View className="ml-2 min-h-11 min-w-11 items-end justify-center">{right}</View>}
    </View>
  );
}
