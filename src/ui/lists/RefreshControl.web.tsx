import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from '@/theme/ThemeContext';
import type { RefreshControlProps } from './RefreshControl';
import { followPull } from './followPull';

// How far the indicator has come down: at most, for a refresh to start, and while it runs.
const LONGEST = 96;
const ENOUGH = 56;
const RESTING = 56;

/** The browser's lists wrap themselves in this; a finger or a mouse pulls them. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const { colors } = useTheme();
  const frame = useRef<ComponentRef<typeof View>>(null);
  const way = useSharedValue(0);
  const indicator = useAnimatedStyle(() => ({
    opacity: Math.min(1, way.get() / ENOUGH),
    transform: [{ translateY: way.get() }],
  }));

  useEffect(() => {
    way.set(withTiming(refreshing ? RESTING : 0));
  }, [refreshing, way]);

  const pull = useEffectEvent((distance: number) => way.set(Math.min(LONGEST, distance / 2)));
  const release = useEffectEvent(() => {
    const isEnough = way.get() >= ENOUGH;
    way.set(withTiming(isEnough ? RESTING : 0));
    if (isEnough) onRefresh?.();
  });

  const isReady = enabled && !refreshing;
  useEffect(() => {
    if (!isReady) return undefined;
    return followPull(frame.current as unknown as HTMLElement, { pull, release });
  }, [isReady]);

  return (
    <View ref={frame} style={[style, { overflow: 'hidden' }]}>
      {children}
      <Animated.View
        role="progressbar"
        aria-hidden={!refreshing}
        className="absolute -top-10 h-10 w-10 items-center justify-center self-center rounded-full bg-card shadow-md"
        style={[{ marginTop: progressViewOffset, pointerEvents: 'none' }, indicator]}
      >
        {/* At rest while it can't be seen: a turning one has the browser draw the page 60 times a second. */}
        <ActivityIndicator size="small" color={colors.primary} animating={refreshing} hidesWhenStopped={false} />
      </Animated.View>
    </View>
  );
}
