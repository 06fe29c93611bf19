import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { BarPill } from './BarPill';

interface FilterButtonProps {
  onPress: () => void;
  /** Of the filters that are set. */
  count: number;
}

export function FilterButton({ onPress, count }: FilterButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  // On small phones the icon leaves its room to the count and the sorting beside it, which would be cut.
  const isNamed = useWindowDimensions().width >= 380;
  return (
    <BarPill
      {...named(t('filter.title'), count > 0 ? t('filter.selectedCount', { count }) : undefined)}
      onPress={onPress}
    >
      <SlidersHorizontal size={15} color={colors.ink700} />
      {isNamed && (
        <Text weight="medium" className="text-[13px] text-ink-700">
          {t('filter.title')}
        </Text>
      )}
      {count > 0 && (
        <View className="h-[18px] w-[18px] items-center justify-center rounded-full bg-primary">
          <Text weight="bold" className="text-[10px] text-primary-foreground">
            {count}
          </Text>
        </View>
      )}
    </BarPill>
  );
}
