import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScenarioCard } from '@/catalogue/ScenarioCard';
import { ScenarioCardSkeleton } from '@/catalogue/ScenarioCardSkeleton';
import { Strip } from '@/catalogue/Strip';
import type { ModListItem } from '@/contract/mod';
import { useAppSettings } from '@/platform/appSettings';
import { useHotScenarios, useLatestScenarios } from '../queries';

export function HotScenarioStrip() {
  const { t } = useTranslation('discover');
  return <ScenarioStrip title={t('home.hotScenarios')} query={useHotScenarios()} />;
}

/** The newest official scenarios, or the newest entries for works that were published elsewhere. */
export function LatestScenarioStrip({ isForeign }: { isForeign: boolean }) {
  const router = useRouter();
  const { t } = useTranslation('discover');
  const showAll = () =>
    router.navigate({
      pathname: '/scenario',
      // The time makes the tab begin anew, without the word that somebody searched there before.
      params: { isForeign: String(isForeign), sortKey: 'createdAt', opened: String(Date.now()) },
    });
  return (
    <ScenarioStrip
      title={t(isForeign ? 'home.newCommunity' : 'home.recentlyPublished')}
      onMore={showAll}
      query={useLatestScenarios(isForeign)}
    />
  );
}

interface ScenarioStripProps {
  title: string;
  onMore?: () => void;
  query: { data?: { data: ModListItem[] }; isLoading: boolean; isError: boolean };
}

function ScenarioStrip({ query, ...header }: ScenarioStripProps) {
  const { showRateScores } = useAppSettings();
  return (
    <Strip
      {...header}
      query={query}
      items={query.data?.data}
      keyOf={(scenario) => scenario._id}
      renderItem={(scenario) => <ScenarioCard variant="compact" scenario={scenario} />}
      skeleton={<ScenarioCardSkeleton variant="compact" />}
      height={showRateScores ? 232 : 206}
    />
  );
}
