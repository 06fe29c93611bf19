import { type StyleProp, Text, type TextStyle } from 'react-native';
import { thinAccents } from '@/platform/thinAccents';
import { isNarrow, px } from './measures';

interface CardTextProps {
  /** All measures are in pixels of the saved picture. */
  size: number;
  color: string;
  weight?: 400 | 700 | 900;
  family?: string;
  /** In multiples of the size. */
  leading?: number;
  spacing?: number;
  /** Longer texts end in an ellipsis. */
  lines?: number;
  align?: 'left' | 'center' | 'right';
  style?: StyleProp<TextStyle>;
  children: string;
}

/** A text of a card. The picture is the same for everybody, so the phone's own text size doesn't count. */
export function CardText({ size, color, weight = 400, family, leading, spacing, lines, align, style, children }: CardTextProps) {
  const tail = leading && leading < 1.1 && isNarrow(children) ? px(0.05 * size) : 0;
  return (
    <Text
      allowFontScaling={false}
      numberOfLines={lines}
      style={[
        {
          fontSize: px(size),
          color,
          fontWeight: weight,
          fontFamily: family,
          lineHeight: leading && px(leading * size),
          letterSpacing: spacing && px(spacing),
          textAlign: align,
          flexShrink: 1,
          // Where lines stand close, the tail of a "g" reaches below the last one and would be cut off.
          paddingBottom: tail,
          marginBottom: -tail,
        },
        style,
      ]}
    >
      {thinAccents(children)}
    </Text>
  );
}
