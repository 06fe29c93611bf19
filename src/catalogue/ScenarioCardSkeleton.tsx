import type { ReactElement } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import type { ScenarioCardVariant } from './ScenarioCard';

interface SkeletonCardProps {
  style?: StyleProp<ViewStyle>;
}

const SKELETONS: Record<ScenarioCardVariant, (props: SkeletonCardProps) => ReactElement> = {
  default: DefaultSkeleton,
  flat: FlatSkeleton,
  compact: CompactSkeleton,
  horizontal: RowSkeleton,
};

/** Holds the place of a `ScenarioCard` that is still loading. */
export function ScenarioCardSkeleton({
  variant = 'default',
  style,
}: SkeletonCardProps & { variant?: ScenarioCardVariant }) {
  const Card = SKELETONS[variant];
  return <Card style={style} />;
}

function DefaultSkeleton({ style }: SkeletonCardProps) {
  return (
    <View className="overflow-hidden rounded-2xl bg-card" style={style}>
      <Skeleton width="100%" height={160} borderRadius={0} />
      <View className="gap-2.5 p-4">
        <TwoLines />
        <Pills count={3} />
        <SkeletonText width={96} />
        <View className="flex-row items-center gap-2">
          <SkeletonCircle size={24} />
          <SkeletonText width={72} />
          <SkeletonText width={48} className="ml-auto" />
        </View>
      </View>
    </View>
  );
}

function FlatSkeleton({ style }: SkeletonCardProps) {
  const { colors, isDark } = useTheme();
  return (
    <View className="flex-row gap-3 p-3" style={[flatCardStyle(colors, isDark), style]}>
      <Skeleton width={84} height={104} borderRadius={12} />
      <View className="flex-1 justify-between">
        <TwoLines />
        <Pills count={2} />
        <SkeletonText width={110} />
      </View>
    </View>
  );
}

function CompactSkeleton({ style }: SkeletonCardProps) {
  return (
    <View className="w-32 gap-2" style={style}>
      <Skeleton width={128} height={160} borderRadius={12} />
      <TwoLines />
      <SkeletonText width={80} />
    </View>
  );
}

function RowSkeleton({ style }: SkeletonCardProps) {
  return (
    <View className="flex-row gap-3 rounded-2xl bg-card p-3" style={style}>
      <Skeleton width={80} height={96} borderRadius={12} />
      <View className="flex-1 justify-between">
        <TwoLines />
        <Pills count={2} />
        <View className="flex-row justify-between">
          <SkeletonText width={96} />
          <SkeletonText width={32} />
        </View>
      </View>
    </View>
  );
}

function TwoLines() {
  return (
    <View className="gap-2">
      <SkeletonText width="90%" />
      <SkeletonText width="60%" />
    </View>
  );
}

function Pills({ count }: { count: number }) {
  return (
    <View className="flex-row gap-1.5">
      {Array.from({ length: count }, (_, index) => (
        <Skeleton key={index} width={44} height={18} borderRadius={9} />
      ))}
    </View>
  );
}
