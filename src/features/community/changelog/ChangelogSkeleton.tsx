import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Skeleton, SkeletonText } from '@/ui/Skeleton';

export function ChangelogSkeleton() {
  const { colors, isDark } = useTheme();
  return (
    <View className="gap-4 p-4" style={flatCardStyle(colors, isDark)}>
      <Skeleton width={140} height={20} borderRadius={6} />
      <SkeletonText width="95%" />
      <SkeletonText width="70%" />
    </View>
  );
}
