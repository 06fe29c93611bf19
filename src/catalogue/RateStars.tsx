import { Pressable, View, type AccessibilityActionEvent, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/theme/ThemeContext';
import { NamedIcon } from '@/ui/NamedIcon';

interface RateStarsProps {
  value: number;
  maxValue?: number;
  size?: 'sm' | 'default' | 'lg';
  /** Less room around each star. */
  compact?: boolean;
  interactive?: boolean;
  onChange?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

const STAR_SIZES = { sm: 14, default: 18, lg: 24 };
const STARS = [0, 1, 2, 3, 4];

/** A score on five stars, filled to the exact fraction. */
export function RateStars({ interactive = false, ...props }: RateStarsProps) {
  return interactive ? <StarInput {...props} /> : <StarRow {...props} />;
}

/** All five stars in two drawings, since lists show hundreds: outlines, and filled ones cut off at the score. */
function StarRow({ value, maxValue = 10, size = 'default', compact = false, style }: RateStarsProps) {
  const { colors } = useTheme();
  const star = STAR_SIZES[size];
  const margin = compact ? 1 : 2;
  const cell = star + 2 * margin;
  const width = filledWidth((value / maxValue) * STARS.length, star, margin);
  const path = { d: starsPath(star, margin), strokeWidth: (1.5 * star) / 24, strokeLinejoin: 'round' } as const;
  return (
    <NamedIcon
      name={`${Math.round(value * 10) / 10} / ${maxValue}`}
      style={[{ width: cell * STARS.length, height: cell }, style]}
    >
      <Svg width="100%" height={cell}>
        <Path {...path} fill="none" stroke={colors.border} />
      </Svg>
      {width > 0 && (
        <Svg width={width} height={cell} style={{ position: 'absolute', top: 0, left: 0 }}>
          <Path {...path} fill={colors.rating} stroke={colors.rating} />
        </Svg>
      )}
    </NamedIcon>
  );
}

function StarInput({ value, maxValue = 10, onChange, style, ...look }: RateStarsProps) {
  const step = maxValue / STARS.length;
  const adjust = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName !== 'increment' && actionName !== 'decrement') return;
    onChange?.(Math.min(maxValue, Math.max(0, value + (actionName === 'increment' ? step : -step))));
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityValue={{ min: 0, max: maxValue, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={adjust}
      style={[{ flexDirection: 'row', alignSelf: 'flex-start' }, style]}
    >
      <View>
        <StarRow value={value} maxValue={maxValue} {...look} />
        <View style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, flexDirection: 'row' }}>
          {STARS.map((index) => (
            <Pressable
              key={index}
              testID={`star-${index + 1}`}
              aria-hidden
              importantForAccessibility="no-hide-descendants"
              hitSlop={{ top: 10, bottom: 10, left: 2, right: 2 }}
              onPress={() => onChange?.((index + 1) * step)}
              style={{ flex: 1 }}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/** Up to where the row of stars is filled. The room between two stars counts for nothing. */
function filledWidth(stars: number, star: number, margin: number) {
  const shown = Math.min(STARS.length, Math.max(0, stars));
  const whole = Math.floor(shown);
  const part = shown - whole;
  return whole * (star + 2 * margin) + (part > 0 ? margin + part * star : 0);
}

// One star in a box of 24 by 24, from its top clockwise.
const CORNERS = [
  [12, 2],
  [15.09, 8.26],
  [22, 9.27],
  [17, 14.14],
  [18.18, 21.02],
  [12, 17.77],
  [5.82, 21.02],
  [7, 14.14],
  [2, 9.27],
  [8.91, 8.26],
] as const;

function starsPath(star: number, margin: number) {
  const scale = star / 24;
  return STARS.map((index) => {
    const left = index * (star + 2 * margin) + margin;
    const corners = CORNERS.map(([x, y]) => `${round(left + x * scale)} ${round(margin + y * scale)}`);
    return `M${corners.join('L')}Z`;
  }).join('');
}

const round = (length: number) => Math.round(length * 100) / 100;
