import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useScenario } from '@/catalogue/useScenario';
import { PagedList } from '@/ui/lists/PagedList';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';
import { useMyRate, useRatePages } from '../queries';
import { RateEntry } from '../RateEntry';
import { RateItem } from '../RateItem';
import { RateItemSkeleton } from '../RateItemSkeleton';
import { useQuickRate } from '../useQuickRate';
import { ScenarioRatesFilterSheet } from './ScenarioRatesFilterSheet';
import { scenarioRatesQuery, useScenarioRatesState } from './scenarioRatesState';
import { ScenarioRatesToolbar } from './ScenarioRatesToolbar';

export function ScenarioRatesList({ modId }: { modId: string }) {
  const { t } = useTranslation('scenario');
  const [state, setState, isHydrated] = useScenarioRatesState();
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  // Held here: the empty list goes with the first review, and its sheet would go with it.
  const quickRate = useQuickRate(modId);
  const { data: scenario, refetch: recount } = useScenario(modId);
  const query = useRatePages({ modId, ...scenarioRatesQuery(state) }, isHydrated && !!modId);
  const rates = usePageItems(query.data, idOf);
  return (
    // No number until it is known.
    <Screen title={scenario ? t('Rate.reviews_title', { count: scenario.rateCount }) : t('rates.title')}>
      <PagedList
        query={query}
        items={rates}
        keyOf={idOf}
        choice={Object.values(state).join()}
        onRefresh={() => Promise.all([query.refetch(), recount()])}
        ListHeaderComponent={
          <View className="gap-3 px-4 py-3">
            <RateEntry modId={modId} />
            <ScenarioRatesToolbar value={state} onChange={setState} onOpenFilter={() => setIsFilterOpen(true)} />
          </View>
        }
        skeleton={<Skeletons />}
        empty={<EmptyRates modId={modId} onRate={() => quickRate.open()} />}
        renderItem={({ item, index }) => (
          <RateItem key={item._id} rate={item} variant="list" showDivider={index < rates.length - 1} />
        )}
        contentContainerClassName="pb-safe-offset-4"
      />
      <ScenarioRatesFilterSheet
        visible={isFilterOpen}
        onClose={() => setIsFilterOpen(false)}
        value={state}
        onChange={setState}
      />
      {quickRate.sheet}
    </Screen>
  );
}

const Skeletons = () => [0, 1, 2].map((row) => <RateItemSkeleton key={row} variant="list" showDivider />);

function EmptyRates({ modId, onRate }: { modId: string; onRate: () => void }) {
  const { t } = useTranslation('scenario');
  const { isRated } = useMyRate(modId);
  return (
    <EmptyState
      scene="noReview"
      title={t('web.rate_list_empty')}
      actionLabel={isRated ? undefined : t('Rate.empty_placeholder_action')}
      onAction={onRate}
    />
  );
}
