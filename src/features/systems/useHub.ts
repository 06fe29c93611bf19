import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { buildHub } from './buildHub';
import { hubTag, variantKey, type HubView } from './hubs';
import { useFacetCount, useGameSystems, useSystemTags, useTagName } from './queries';

export type HubPage = NonNullable<ReturnType<typeof useHub>['data']>;

/** All that the page of a game system leads through: its views, and its tags in rows. Null for a view it lacks. */
export function useHub(systemId: string, view: HubView) {
  const locale = useContentLocale();
  const { t } = useTranslation('scenario');
  const systems = useGameSystems();
  const tags = useSystemTags(systemId);
  const topRated = useFacetCount(systemId);
  const queries = [systems, tags, topRated];

  function read() {
    if (!systems.data) return undefined;
    const system = systems.data.find(({ id }) => id === systemId);
    if (!system) return null;
    if (!tags.data || topRated.data === undefined) return undefined;
    const hub = buildHub({ system, ...tags.data, topRated: topRated.data, locale, t });
    const active = hub.variants.find(({ key }) => key === variantKey(view));
    return active ? { system, systems: systems.data, active, ...hub } : null;
  }

  const data = read();
  // Links keep the old name of a tag that was merged into another one.
  const unknownTag = data === null ? hubTag(view) : undefined;
  const newName = useTagName(unknownTag);
  return {
    data: newName.isLoading ? undefined : data,
    renamedTo: unknownTag && newName.data !== unknownTag ? newName.data : undefined,
    error: queries.find((query) => query.error)?.error,
    refetch: () => Promise.all(queries.map((query) => query.refetch())),
  };
}
