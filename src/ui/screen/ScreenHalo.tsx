import { useWindowDimensions } from 'react-native';
import Svg, { Defs, LinearGradient, Mask, RadialGradient, Rect, Stop } from 'react-native-svg';
import { useId } from 'react';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '../format/toRgba';

interface ScreenHaloProps {
  height?: number;
  /** For a second halo over the first: where it has faded away. */
  fadeOut?: number;
}

/** A soft glow behind the top of a screen. Put first, so that all else draws over it. */
export function ScreenHalo({ height = 260, fadeOut }: ScreenHaloProps) {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const id = useId();
  const glow = toRgba(colors.haloColor, 1);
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
          <Stop offset={0} stopColor={glow} stopOpacity={alphaOf(colors.haloColor)} />
          <Stop offset={0.65} stopColor={glow} stopOpacity={0} />
        </RadialGradient>
        {fadeOut && (
          <>
            <LinearGradient id={`${id}fade`} x1={0} y1={0} x2={0} y2={1}>
              <Stop offset={0.55} stopColor="#ffffff" />
              <Stop offset={1} stopColor="#ffffff" stopOpacity={0} />
            </LinearGradient>
            <Mask id={`${id}mask`}>
              <Rect width={width} height={fadeOut} fill={`url(#${id}fade)`} />
            </Mask>
          </>
        )}
      </Defs>
      <Rect
        width={width}
        height={height}
        fill={`url(#${id})`}
        mask={fadeOut ? `url(#${id}mask)` : undefined}
      />
    </Svg>
  );
}

/** On the phone a gradient leaves out the alpha of its colours: it has to be told apart. */
const alphaOf = (color: string) => Number(/^rgba\(.*,(.*)\)$/.exec(color)?.[1] ?? 1);
