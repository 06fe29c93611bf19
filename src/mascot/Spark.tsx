import { Path } from 'react-native-svg';

import { usePaint } from './sceneContext';

export type SparkProps = { x: number; y: number; scale?: number; tone?: string };

/** A four-pointed sparkle about (x, y). */
export function Spark({ x, y, scale = 1, tone = 't3' }: SparkProps) {
  const paint = usePaint();
  return (
    <Path
      {...paint(tone)}
      transform={`translate(${x} ${y}) scale(${scale})`}
      d="M0 -8Q1.6 -1.6 8 0Q1.6 1.6 0 8Q-1.6 1.6 -8 0Q-1.6 -1.6 0 -8Z"
    />
  );
}
