import { useDeferredValue, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { FormScroll } from '@/ui/fields/FormScroll';
import {
  createDefaultScenarioFilters,
  DEFAULT_SORT_KEY,
  useFilterStore,
  type ScenarioFilters,
  type ScenarioSortOrder,
} from '../filterStore';
import { FilterSection } from './FilterSection';
import { FilterSheetHeader } from './FilterSheetHeader';
import { GameSystemPicker } from './GameSystemPicker';
import { LanguagePicker } from './LanguagePicker';
import { PlayerRangePicker } from './PlayerRangePicker';
import { SortPicker } from './SortPicker';
import { SourcePicker } from './SourcePicker';
import { TagPicker } from './TagPicker';

/** Works on a copy: nothing moves behind the sheet until it is applied. */
export function FilterSheetBody({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation(['translation', 'scenario']);
  const [filters, setFilters] = useState(() => useFilterStore.getState().filters);
  const [sortBy, setSortBy] = useState(() => useFilterStore.getState().sortBy);
  const [sortOrder, setSortOrder] = useState<ScenarioSortOrder>(() => useFilterStore.getState().sortOrder);
  // The sheet answers the tap before it draws what it holds.
  const drawsAll = useDeferredValue(true, false);
  const change = (changes: ScenarioFilters) => setFilters((current) => ({ ...current, ...changes }));

  const reset = () => {
    setFilters(createDefaultScenarioFilters());
    setSortBy(DEFAULT_SORT_KEY);
    setSortOrder(-1);
  };
  const apply = () => {
    const { browse, setSort } = useFilterStore.getState();
    browse(filters, sortBy);
    setSort(sortBy, sortOrder);
    onClose();
  };

  return (
    <View className="flex-1 overflow-hidden rounded-t-3xl bg-background">
      <View className="mt-2 h-[5px] w-10 self-center rounded-full" style={{ backgroundColor: colors.ink300 }} />
      <FilterSheetHeader filters={filters} onClose={onClose} />
      <FormScroll>
        {drawsAll && (
          <>
            <FilterSection title={t('scenario:list.sortBy')}>
              <SortPicker sortBy={sortBy} sortOrder={sortOrder} onSortBy={setSortBy} onSortOrder={setSortOrder} />
            </FilterSection>
            <FilterSection title={t('filter.source')}>
              <SourcePicker value={filters.isForeign} onChange={(isForeign) => change({ isForeign })} />
            </FilterSection>
            <FilterSection title={t('scenario:list.gameSystem')}>
              <GameSystemPicker value={filters.gameSystem} onChange={(gameSystem) => change({ gameSystem })} />
            </FilterSection>
            <FilterSection title={t('filter.language')}>
              <LanguagePicker value={filters.languages} onChange={(languages) => change({ languages })} />
            </FilterSection>
            <FilterSection title={t('scenario:list.tags')}>
              <TagPicker
                value={filters.tags}
                mode={filters.tagsMode}
                onChange={(tags) => change({ tags })}
                onModeChange={(tagsMode) => change({ tagsMode })}
              />
            </FilterSection>
            <FilterSection title={t('scenario:list.playerRange')}>
              <PlayerRangePicker min={filters.minPlayer} max={filters.maxPlayer} onChange={change} />
            </FilterSection>
          </>
        )}
      </FormScroll>
      <AboveKeyboard className="-mt-px flex-row gap-3 border-t border-border px-4 pt-3 pb-safe-or-3">
        <Button variant="outline" className="flex-1" onPress={reset}>
          {t('filter.reset')}
        </Button>
        <Button className="flex-1" onPress={apply}>
          {t('filter.apply')}
        </Button>
      </AboveKeyboard>
    </View>
  );
}
