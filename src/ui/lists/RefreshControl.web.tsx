import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Spinner } from '../Spinner';
import type { RefreshControlProps } from './RefreshControl';
import { followPull } from './followPull';

// How far the indicator has come down: at most, for a refresh to start, and while it runs.
const LONGEST = 96;
const ENOUGH = 56;
const RESTING = 56;

const GLIDE = { transitionProperty: 'opacity, transform', transitionDuration: '300ms' } as ViewStyle;

/** The browser's lists wrap themselves in this; a finger or a mouse pulls them. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  // Undefined unless somebody is pulling.
  const [pulled, setPulled] = useState<number>();
  const way = pulled ?? (refreshing ? RESTING : 0);

  const pull = useEffectEvent((distance: number) => setPulled(Math.min(LONGEST, distance / 2)));
  const release = useEffectEvent(() => {
    setPulled(undefined);
    if (way >= ENOUGH) onRefresh?.();
  });

  const isReady = enabled && !refreshing;
  useEffect(() => {
    if (!isReady) return undefined;
    return followPull(frame.current as unknown as HTMLElement, { pull, release });
  }, [isReady]);

  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      {children}
      <View
        aria-hidden={!refreshing}
        className="absolute -top-10 h-10 w-10 items-center justify-center self-center rounded-full bg-card shadow-md"
        style={[
          { marginTop: progressViewOffset, pointerEvents: 'none' },
          { opacity: Math.min(1, way / ENOUGH), transform: [{ translateY: way }] },
          pulled === undefined && GLIDE,
        ]}
      >
        {/* At rest while it can't be seen: a turning one has the browser draw the page 60 times a second. */}
        <Spinner animating={refreshing} hidesWhenStopped={false} />
      </View>
    </View>
  );
}
