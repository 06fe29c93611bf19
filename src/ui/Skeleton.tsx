import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css, type CSSKeyframesRule, type CSSAnimationProperties } from 'react-native-reanimated';
import { useReducedMotion } from '@/mascot/useReducedMotion';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from './format/toRgba';

interface SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  /** Breathes and shines. A page of many blocks may keep most of them still. */
  animated?: boolean;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

/** Holds the place of something that is still loading. */
export function Skeleton({ width, height, borderRadius, animated = true, className, style }: SkeletonProps) {
  const { colors } = useTheme();
  const isStill = useReducedMotion() || !animated;
  const look = {
    className: cn('overflow-hidden rounded-lg', className),
    style: [{ backgroundColor: colors.muted }, { width, height, borderRadius }, style],
  };
  return isStill ? <View {...look} /> : <BreathingBlock {...look} />;
}

export function SkeletonText({ width = '100%', ...look }: Pick<SkeletonProps, 'width' | 'className' | 'style'>) {
  return <Skeleton width={width} height={16} borderRadius={4} {...look} />;
}

export function SkeletonCircle({ size = 40, ...look }: { size?: number } & Pick<SkeletonProps, 'className' | 'style'>) {
  return <Skeleton width={size} height={size} borderRadius={size / 2} {...look} />;
}

export function SkeletonCard({ className, style }: Pick<SkeletonProps, 'className' | 'style'>) {
  return (
    <View className={cn('rounded-2xl p-4', className)} style={style}>
      <Skeleton width="100%" height={160} borderRadius={12} className="mb-4" />
      <SkeletonText width="75%" className="mb-2" />
      <SkeletonText width="50%" />
      <View className="mt-4 flex-row items-center gap-2">
        <SkeletonCircle size={32} />
        <SkeletonText width={96} />
      </View>
    </View>
  );
}

function BreathingBlock({ style, ...look }: ComponentProps<typeof View>) {
  const { colors, isDark } = useTheme();
  const [start] = useState(Math.random);
  const shine = toRgba(colors.foreground, isDark ? 0.12 : 0.07);
  return (
    <Animated.View {...look} style={[style, loop(BREATHE, start)]}>
      <Animated.View style={[styles.track, loop(SWEEP, start)]}>
        <LinearGradient
          colors={['transparent', shine, 'transparent']}
          start={{ x: 0, y: 0.25 }}
          end={{ x: 1, y: 0.75 }}
          style={styles.sheen}
        />
      </Animated.View>
    </Animated.View>
  );
}

const PASS = 1400;

/** Runs without end from a point of its own, so that blocks which appear together stay out of step. */
const loop = (animationName: CSSKeyframesRule, start: number): CSSAnimationProperties => ({
  animationName,
  animationDuration: PASS,
  animationDelay: -start * PASS,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
});

const BREATHE = css.keyframes({
  '0%': { opacity: 0.84 },
  '50%': { opacity: 1 },
  '100%': { opacity: 0.84 },
});

const SWEEP = css.keyframes({
  '0%': { opacity: 0, transform: [{ translateX: '-100%' }] },
  '18%': { opacity: 0.18 },
  '50%': { opacity: 0.36 },
  '82%': { opacity: 0.18 },
  '100%': { opacity: 0, transform: [{ translateX: '100%' }] },
});

const SHEEN_WIDTH = 140;

const styles = StyleSheet.create({
  // As wide as the way that the sheen goes to either side: wholly out of the block, however wide that is.
  track: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: -SHEEN_WIDTH,
    minWidth: 260,
    pointerEvents: 'none',
  },
  sheen: { width: SHEEN_WIDTH, height: '100%' },
});
