import type { ReactNode } from 'react';
import { createAnimatedComponent, useAnimatedProps } from 'react-native-reanimated';
import { G } from 'react-native-svg';

import { blink, bob, breatheAbout, lookAround, riseAndFade, waveAbout, type FrameFunction } from './frames';
import { groupProps } from './groupProps';
import type { PaintProps } from './paint';
import { useMascotClock, useStill } from './sceneContext';

type Children = { children: ReactNode };
/** In the coordinates of the children; the movement leaves this point where it is. */
type Origin = { origin: [x: number, y: number] };

export const Bob = ({ children }: Children) => <Motion frame={bob}>{children}</Motion>;

export const Blink = ({ children }: Children) => <Motion frame={blink}>{children}</Motion>;

export const LookAround = ({ children }: Children) => <Motion frame={lookAround}>{children}</Motion>;

export const Wave = ({ origin: [x, y], children }: Origin & Children) => (
  <Motion frame={waveAbout(x, y)}>{children}</Motion>
);

export const Breathe = ({ origin: [x, y], children }: Origin & Children) => (
  <Motion frame={breatheAbout(x, y)}>{children}</Motion>
);

/** Letters that rise from a sleeper and fade. */
export const Zz = ({ paint, children }: { paint?: PaintProps } & Children) => (
  <Motion frame={riseAndFade} paint={paint}>
    {children}
  </Motion>
);

type MotionProps = { frame: FrameFunction; paint?: PaintProps } & Children;

function Motion(props: MotionProps) {
  return useStill() ? <G {...props.paint}>{props.children}</G> : <MovingG {...props} />;
}

const AnimatedG = createAnimatedComponent(G);

function MovingG({ frame, paint, children }: MotionProps) {
  const clock = useMascotClock();
  const animatedProps = useAnimatedProps(() => groupProps(frame(clock.get())));
  return (
    <AnimatedG {...paint} animatedProps={animatedProps}>
      {children}
    </AnimatedG>
  );
}
