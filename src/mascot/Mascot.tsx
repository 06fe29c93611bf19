import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';

import { Face, type MascotFace } from './Face';
import { Bob, Breathe, LookAround, Wave } from './Motions';
import { usePaint } from './sceneContext';
import { WING_OUTLINE, wavePivot } from './wing';

export type MascotMotion = 'idle' | 'sleep' | 'look' | 'wave';

export type MascotProps = {
  /** Where the middle of the feet stands. */
  cx: number;
  ground?: number;
  /** How far the feet float above the ground. */
  lift?: number;
  /** Scene units to one of the mascot's own, whose box is 200 wide. */
  scale?: number;
  face: MascotFace;
  /** Degrees, clockwise: of the whole character, and of each wing about its root. */
  rotate?: number;
  wingLeft?: number;
  wingRight?: number;
  motion?: MascotMotion;
};

export function Mascot({
  cx,
  ground = 200,
  lift = 0,
  scale = 0.62,
  face,
  rotate = 0,
  wingLeft = 0,
  wingRight = 0,
  motion,
}: MascotProps) {
  const paint = usePaint();
  const feet = ground - lift;
  const placed = `translate(${cx - 100 * scale} ${feet - 177 * scale}) scale(${scale}) rotate(${rotate} 100 100)`;
  const faceParts = <Face face={face} blink={motion === 'idle'} />;
  const wing = <Path {...paint('mascot-wing')} d={WING_OUTLINE} transform={`rotate(${wingRight} 158 88)`} />;

  return (
    <Body motion={motion} cx={cx} ground={feet}>
      <G transform={placed}>
        <Path
          {...paint('mascot-wing')}
          d={WING_OUTLINE}
          transform={`rotate(${wingLeft} 42 88) translate(200 0) scale(-1 1)`}
        />
        {motion === 'wave' ? <Wave origin={wavePivot(wingRight)}>{wing}</Wave> : wing}
        <Path {...paint('mascot-foot')} d={footOutline(80) + footOutline(120)} />
        <Rect {...paint('mascot-body')} x={40} y={34} width={120} height={120} rx={20} />
        {motion === 'look' ? <LookAround>{faceParts}</LookAround> : faceParts}
      </G>
    </Body>
  );
}

/** The movements of the whole character. */
function Body({ motion, cx, ground, children }: BodyProps) {
  if (motion === 'idle') return <Bob>{children}</Bob>;
  if (motion === 'sleep') return <Breathe origin={[cx, ground]}>{children}</Breathe>;
  return children;
}

type BodyProps = Pick<MascotProps, 'motion' | 'cx'> & { ground: number; children: ReactNode };

/** A leg and its three toes. */
const footOutline = (x: number) => `M${x} 150V177M${x - 9} 174L${x} 166L${x + 9} 174`;
