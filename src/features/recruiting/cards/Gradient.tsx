import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

interface GradientProps {
  /** In pixels of the saved picture. */
  width: number;
  height: number;
  /** Where it begins and ends, in shares of the sides. */
  from: [x: number, y: number];
  to: [x: number, y: number];
  stops: { at: number; color: string; opacity?: number }[];
}

/** Fills the box around it. Drawn, since the browser's half of the gradient library knows only whole boxes. */
export function Gradient({ width, height, from, to, stops }: GradientProps) {
  const id = useId();
  return (
    <Svg viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={from[0] * width}
          y1={from[1] * height}
          x2={to[0] * width}
          y2={to[1] * height}
        >
          {stops.map(({ at, color, opacity = 1 }) => (
            <Stop key={at} offset={at} stopColor={color} stopOpacity={opacity} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${id})`} />
    </Svg>
  );
}
