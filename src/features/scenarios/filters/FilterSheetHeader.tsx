import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Badge } from '@/ui/Badge';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { countActiveFilters, type ScenarioFilters } from '../filterStore';

interface FilterSheetHeaderProps {
  filters: ScenarioFilters;
  onClose: () => void;
}

export function FilterSheetHeader({ filters, onClose }: FilterSheetHeaderProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const count = countActiveFilters(filters);
  return (
    <View className="flex-row items-center gap-2 border-b border-border py-1.5 pr-2 pl-4">
      <Text role="heading" size="lg" weight="semibold">
        {t('filter.title')}
      </Text>
      {count > 0 && (
        <Badge variant="secondary" size="sm" className="self-center">
          <Text>{t('filter.selectedCount', { count })}</Text>
        </Badge>
      )}
      <IconButton aria-label={t('common.close')} onPress={onClose} className="ml-auto">
        <X size={22} color={colors.mutedForeground} />
      </IconButton>
    </View>
  );
}
