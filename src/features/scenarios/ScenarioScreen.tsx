import { useLocalSearchParams } from 'expo-router';
import { ScenarioList } from './tab/ScenarioList';
import { useDeepLinkFilters, type ScenarioTabParams } from './tab/useDeepLinkFilters';

/** The tab where people look for scenarios. Links to it may bring a keyword, filters and a sort. */
export function ScenarioScreen() {
  const params = firstValues(useLocalSearchParams());
  const areApplied = useDeepLinkFilters(params);
  const { keyword = '', opened = '' } = params;
  // Until the link's filters hold, a list would ask the service for something that nobody wants.
  return areApplied && <ScenarioList key={`${opened} ${keyword}`} initialKeyword={keyword} />;
}

/** Links come from anywhere: a parameter that is given several times counts once. */
function firstValues(params: Record<string, string | string[] | undefined>): ScenarioTabParams {
  return Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  );
}
