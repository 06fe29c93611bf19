import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ScenarioCard } from '@/catalogue/ScenarioCard';
import { ScenarioCardSkeleton } from '@/catalogue/ScenarioCardSkeleton';
import { useShowInTab } from '@/catalogue/useShowInTab';
import { SmallButton } from '@/ui/SmallButton';
import { useFoundScenarios } from '../queries';
import { FoundList } from './FoundList';

export function ScenarioResults({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  return (
    <FoundList
      query={useFoundScenarios(keyword)}
      renderFind={(scenario) => <ScenarioCard variant="flat" scenario={scenario} />}
      skeleton={<ScenarioCardSkeleton variant="flat" />}
      empty={t('search.noScenario')}
      header={<ScenarioFilterLink keyword={keyword} />}
    />
  );
}

/** To the scenario tab, which has more to narrow them down by. */
function ScenarioFilterLink({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  const showInTab = useShowInTab();
  return (
    <View className="items-end px-4 py-1.5">
      <SmallButton label={t('search.filter')} icon={SlidersHorizontal} onPress={() => showInTab({ keyword })} />
    </View>
  );
}
