import { Circle, G, Path } from 'react-native-svg';

import { usePaint } from './sceneContext';

export type CritterProps = { x: number; y: number; scale?: number; asleep?: boolean };

/** A little triangular creature with the middle of its body's base at (x, y). */
export function Critter({ x, y, scale = 1, asleep = false }: CritterProps) {
  const paint = usePaint();
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path {...paint('st5 thin')} d="M-4 0V5M4 0V5" />
      <Path {...paint('t4')} d="M0 -22L13 1H-13Z" />
      {asleep ? (
        <Path {...paint('st5 thin')} d="M-6 -6H-2M2 -6H6" />
      ) : (
        <>
          <Circle {...paint('t5')} cx={-4} cy={-6} r={1.8} />
          <Circle {...paint('t5')} cx={4} cy={-6} r={1.8} />
        </>
      )}
    </G>
  );
}
