import { Circle, G, Rect } from 'react-native-svg';

import { usePaint } from './sceneContext';

export type DieProps = {
  x: number;
  y: number;
  size: number;
  pips: 1 | 2 | 3 | 4 | 5 | 6;
  rotate?: number;
  tone?: string;
  pipTone?: string;
};

/** One face of a die, centred on (x, y). */
export function Die({ x, y, size, pips, rotate = 0, tone = 'wht', pipTone = 't4' }: DieProps) {
  const paint = usePaint();
  const half = size / 2;
  return (
    <G transform={`translate(${x} ${y}) rotate(${rotate})`}>
      <Rect {...paint(`${tone} edge`)} x={-half} y={-half} width={size} height={size} rx={0.2 * size} />
      {PIPS[pips].map(([u, v]) => (
        <Circle
          key={`${u} ${v}`}
          {...paint(pipTone)}
          cx={u * half * 1.1}
          cy={v * half * 1.1}
          r={Math.max(1.6, 0.08 * size)}
        />
      ))}
    </G>
  );
}

const PIPS: Record<DieProps['pips'], [u: number, v: number][]> = {
  1: [[0, 0]],
  2: [[-0.5, -0.5], [0.5, 0.5]],
  3: [[-0.5, -0.5], [0, 0], [0.5, 0.5]],
  4: [[-0.5, -0.5], [0.5, -0.5], [-0.5, 0.5], [0.5, 0.5]],
  5: [[-0.5, -0.5], [0.5, -0.5], [0, 0], [-0.5, 0.5], [0.5, 0.5]],
  6: [[-0.5, -0.55], [0.5, -0.55], [-0.5, 0], [0.5, 0], [-0.5, 0.55], [0.5, 0.55]],
};
