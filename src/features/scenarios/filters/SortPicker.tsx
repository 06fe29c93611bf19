import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow';
import ArrowUpNarrowWide from 'lucide-react-native/icons/arrow-up-narrow-wide';
import { useTranslation } from 'react-i18next';
import type { ModSortKeyValue } from '@/contract/mod';
import type { ScenarioSortOrder } from '../filterStore';
import { useScenarioSortKeys } from '../useScenarioSortKeys';
import { ChipRow, PickerChip } from './PickerChip';

interface SortPickerProps {
  sortBy: ModSortKeyValue;
  sortOrder: ScenarioSortOrder;
  onSortBy: (key: ModSortKeyValue) => void;
  onSortOrder: (order: ScenarioSortOrder) => void;
}

export function SortPicker({ sortBy, sortOrder, onSortBy, onSortOrder }: SortPickerProps) {
  const { t } = useTranslation('scenario');
  const isDescending = sortOrder === -1;
  return (
    <>
      <ChipRow>
        {useScenarioSortKeys().map((key) => (
          <PickerChip
            key={key}
            selected={key === sortBy}
            label={t(`list.sortKeys.${key}`)}
            onPress={() => onSortBy(key)}
          />
        ))}
      </ChipRow>
      <ChipRow>
        <PickerChip
          selected={isDescending}
          label={t('list.sortDesc')}
          icon={ArrowDownWideNarrow}
          onPress={() => onSortOrder(-1)}
        />
        <PickerChip
          selected={!isDescending}
          label={t('list.sortAsc')}
          icon={ArrowUpNarrowWide}
          onPress={() => onSortOrder(1)}
        />
      </ChipRow>
    </>
  );
}
