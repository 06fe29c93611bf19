import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/mascot/useReducedMotion';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { breathing, BreathingView } from './breathing';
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
    <BreathingView {...look} style={[style, breathing('breathe', start)]}>
      <BreathingView style={[styles.track, breathing('sweep', start)]}>
        <LinearGradient
          colors={['transparent', shine, 'transparent']}
          start={{ x: 0, y: 0.25 }}
          end={{ x: 1, y: 0.75 }}
          style={styles.sheen}
        />
      </BreathingView>
    </BreathingView>
  );
}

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
