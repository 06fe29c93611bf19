import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useCommunityOverview } from '../queries';

const WEEK_STAT_KEYS = ['newMods', 'edits', 'newReviews', 'contributors'] as const;

/** What the last seven days brought. */
export function CommunityWeekStats() {
  const { colors, isDark } = useTheme();
  const { t } = useTranslation('forum');
  const { data, isError } = useCommunityOverview();
  return (
    <View className="flex-row flex-wrap gap-3">
      {WEEK_STAT_KEYS.map((key) => (
        <View key={key} className="grow basis-[40%] gap-1 p-4" style={flatCardStyle(colors, isDark)}>
          <Text variant="caption">{t(`community_week_${key}`)}</Text>
          {data || isError ? (
            <Text size="2xl" weight="semibold">
              {data?.week[key] ?? '–'}
            </Text>
          ) : (
            // As high as the number's line.
            <Skeleton width={48} height={28} borderRadius={6} className="my-0.5" />
          )}
        </View>
      ))}
    </View>
  );
}
