import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAppSettings } from '@/platform/appSettings';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { oneDecimal } from '@/ui/format/oneDecimal';
import { Tag } from '@/ui/Tag';
import { Text } from '@/ui/Text';
import { useContentLocale } from '../contentLocale';
import { gameSystemName } from '../gameSystemName';
import { CardScore } from './CardScore';
import { CoverImage, IN_LISTS } from './CoverImage';
import { D20Badge } from './D20Badge';
import { formatModMeta } from './formatModMeta';
import type { ScenarioCardProps } from './ScenarioCardProps';
import { ScenarioCardTitle } from './ScenarioCardTitle';
import { ScenarioLink } from './ScenarioLink';

/** For long lists. */
export function FlatCard({ scenario, style }: ScenarioCardProps) {
  const { colors, isDark } = useTheme();
  const { t } = useTranslation();
  const { showRateScores } = useAppSettings();
  const systemLabel = gameSystemName(scenario.gameSystem, useContentLocale());
  const meta = formatModMeta({ ...scenario, systemLabel }, t);
  return (
    <ScenarioLink
      scenario={scenario}
      className="flex-row gap-3 p-3"
      style={[flatCardStyle(colors, isDark), style]}
    >
      <CoverImage url={scenario.coverUrl} {...IN_LISTS} className="w-[84px] rounded-xl">
        {showRateScores && scenario.rateAvg > 0 && (
          <D20Badge value={oneDecimal(scenario.rateAvg)} style={{ position: 'absolute', top: 6, left: 6 }} />
        )}
      </CoverImage>
      <View className="min-w-0 flex-1 justify-between gap-1.5">
        <ScenarioCardTitle title={scenario.title} />
        {!!meta && (
          <Text numberOfLines={1} className="text-[12px] leading-4 text-ink-500">
            {meta}
          </Text>
        )}
        {scenario.tags.length > 0 && (
          <View className="flex-row gap-1.5 overflow-hidden">
            {scenario.tags.slice(0, 2).map((tag) => (
              <Tag key={tag} label={tag} style={ONE_OF_TWO} />
            ))}
          </View>
        )}
        <CardScore scenario={scenario} look="flat" />
      </View>
    </ScenarioLink>
  );
}

// A long tag leaves its neighbour readable.
const ONE_OF_TWO = { flexShrink: 1, maxWidth: '65%' } as const;
