import { useLocalSearchParams } from 'expo-router';
import { useSignOutCount } from '@/frame/session/useSignOutCount';
import { ScenarioList } from './tab/ScenarioList';
import { useDeepLinkFilters, type ScenarioTabParams } from './tab/useDeepLinkFilters';

/** The tab where people look for scenarios. Links to it may bring a keyword, filters and a sort. */
export function ScenarioScreen() {
  const link = useDeepLinkFilters(firstValues(useLocalSearchParams()));
  const signOuts = useSignOutCount();
  if (!link) return null;
  const { keyword = '', opened = '' } = link;
  return <ScenarioList key={`${signOuts} ${opened} ${keyword}`} initialKeyword={keyword} />;
}

/** Links come from anywhere: a parameter that is given several times counts once. */
function firstValues(params: Record<string, string | string[] | undefined>): ScenarioTabParams {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  );
}
