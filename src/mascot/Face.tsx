import { Circle, Path } from 'react-native-svg';

import { Blink } from './Motions';
import { crossOutline, dropOutline } from './outlines';
import { usePaint } from './sceneContext';

export type MascotFace = 'normal' | 'surprise' | 'sad' | LineFace;

/** Only the normal face can blink. */
export function Face({ face, blink }: { face: MascotFace; blink: boolean }) {
  if (face === 'normal') return <NormalFace blink={blink} />;
  if (face === 'surprise') return <SurpriseFace />;
  if (face === 'sad') return <SadFace />;

  const { eyes, width, beak } = LINE_FACES[face];
  return (
    <>
      <Lines d={eyes} width={width} />
      <Beak {...beak} />
    </>
  );
}

type LineFace = 'laugh' | 'happy' | 'think' | 'look' | 'dizzy' | 'sleep';

const LINE_FACES: Record<LineFace, { eyes: string; width?: number; beak?: { x: number; y: number } }> = {
  laugh: { eyes: 'M58 60L82 78L58 88M142 60L118 78L142 88' },
  happy: { eyes: 'M54 84Q66 68 78 84M122 84Q134 68 146 84' },
  think: { eyes: 'M70 56V84M138 56V84', width: 10, beak: { x: 104, y: 96 } },
  look: { eyes: 'M86 62V94M146 62V94', width: 10, beak: { x: 122, y: 104 } },
  dizzy: { eyes: crossOutline(66, 76, 20) + crossOutline(134, 76, 20), width: 8 },
  sleep: { eyes: 'M54 78Q66 90 78 78M122 78Q134 90 146 78' },
};

function NormalFace({ blink }: { blink: boolean }) {
  const eyes = <Lines d="M66 62V94M134 62V94" width={10} />;
  return (
    <>
      {blink ? <Blink>{eyes}</Blink> : eyes}
      <Beak />
    </>
  );
}

function SurpriseFace() {
  const paint = usePaint();
  return (
    <>
      <Circle {...paint('mascot-feature')} cx={66} cy={76} r={9} />
      <Circle {...paint('mascot-feature')} cx={134} cy={76} r={9} />
      <Path {...paint('mascot-feature mascot-beak')} d="M92 108L100 94L108 108Z" />
    </>
  );
}

function SadFace() {
  const paint = usePaint();
  return (
    <>
      <Lines d="M58 72L74 65M142 72L126 65M66 82V96M134 82V96" />
      <Path {...paint('mascot-tear')} d={dropOutline(148, 100, 113, 6)} />
      <Beak />
    </>
  );
}

function Lines({ d, width = 9 }: { d: string; width?: number }) {
  const paint = usePaint();
  return <Path {...paint('mascot-line')} d={d} strokeWidth={width} />;
}

function Beak({ x = 100, y = 104 }: { x?: number; y?: number }) {
  const paint = usePaint();
  return (
    <Path {...paint('mascot-feature mascot-beak')} d={`M${x - 10} ${y}L${x} ${y - 8}L${x + 10} ${y}Z`} />
  );
}
