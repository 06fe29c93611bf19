import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { buildHub, type Hub } from './buildHub';
import { useFacetCount, useGameSystems, useSystemTags } from './queries';

const NOTHING: Hub = { variants: [], groups: [] };

/** All that the page of a game system leads through: its views, and its tags in rows. */
export function useHub(systemId: string) {
  const locale = useContentLocale();
  const { t } = useTranslation('scenario');
  const systems = useGameSystems();
  const tags = useSystemTags(systemId);
  const topRated = useFacetCount(systemId);
  const queries = [systems, tags, topRated];

  const system = systems.data?.find(({ id }) => id === systemId);
  const isComplete = system && tags.data && topRated.data !== undefined;
  return {
    isLoading: queries.some((query) => query.isLoading),
    isError: queries.some((query) => query.isError),
    refetch: () => Promise.all(queries.map((query) => query.refetch())),
    systems: systems.data ?? [],
    system,
    ...(isComplete ? buildHub({ system, ...tags.data, topRated: topRated.data, locale, t }) : NOTHING),
  };
}
