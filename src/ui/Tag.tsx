import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { Text } from './Text';

interface TagProps {
  label: string;
  size?: 'sm' | 'md';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A small label of one line, such as "Spoiler". */
export function Tag({ label, size = 'sm', onPress, style }: TagProps) {
  const { colors } = useTheme();
  const isSmall = size === 'sm';
  const tag = (
    <Text
      numberOfLines={1}
      color={colors.textAccent}
      className={cn(
        'max-w-full self-start',
        isSmall ? 'rounded-[5px] px-2 py-0.5 text-[11px]' : 'rounded-[6px] px-2.5 py-1 text-[12px]',
      )}
      style={[{ backgroundColor: colors.tint8, borderCurve: 'continuous' }, style]}
    >
      {label}
    </Text>
  );
  if (!onPress) return tag;
  return (
    <Pressable role="button" hitSlop={6} onPress={onPress} className="max-w-full self-start">
      {tag}
    </Pressable>
  );
}
