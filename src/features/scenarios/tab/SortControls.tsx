import ArrowDownWideNarrow from 'lucide-react-native/icons/arrow-down-wide-narrow';
import ArrowUpNarrowWide from 'lucide-react-native/icons/arrow-up-narrow-wide';
import { useTranslation } from 'react-i18next';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useFilterStore } from '../filterStore';
import { BarPill } from './BarPill';

/** What the list is sorted by, and which way. */
export function SortControls({ onOpen }: { onOpen: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const sortBy = useFilterStore((state) => state.sortBy);
  const isDescending = useFilterStore((state) => state.sortOrder === -1);
  const toggleSortOrder = useFilterStore((state) => state.toggleSortOrder);
  const sorting = t(`list.sortKeys.${sortBy}`);
  const OrderIcon = isDescending ? ArrowDownWideNarrow : ArrowUpNarrowWide;
  return (
    <>
      <BarPill {...named(t('list.sortBy'), sorting)} onPress={onOpen} className="shrink">
        <Text weight="medium" numberOfLines={1} className="shrink text-[13px] text-ink-700">
          {sorting}
        </Text>
      </BarPill>
      <BarPill aria-label={t(isDescending ? 'list.sortDesc' : 'list.sortAsc')} onPress={toggleSortOrder}>
        <OrderIcon size={16} color={colors.ink700} />
      </BarPill>
    </>
  );
}
