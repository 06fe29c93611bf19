import { useWindowDimensions } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { useId } from 'react';
import { useTheme } from '@/theme/ThemeContext';

/** A soft glow behind the top of a screen. Put first, so that all else draws over it. */
export function ScreenHalo({ height = 260 }: { height?: number }) {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const id = useId();
  return (
    <Svg
      width={width}
      height={height}
      aria-hidden
      style={{ position: 'absolute', top: 0, left: 0, pointerEvents: 'none' }}
    >
      <Defs>
        <RadialGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          cx={width / 2}
          cy={-0.1 * height}
          rx={0.62 * width}
          ry={0.55 * height}
        >
          <Stop offset={0} stopColor={colors.haloColor} />
          <Stop offset={0.65} stopColor={colors.haloColor} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${id})`} />
    </Svg>
  );
}
