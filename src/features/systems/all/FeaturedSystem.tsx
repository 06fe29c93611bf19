import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { tagLabel } from '@/catalogue/gameSystemName';
import type { GameSystem, GameSystemTag } from '@/contract/gameSystem';
import { Skeleton } from '@/ui/Skeleton';
import { SystemFeature } from '../cards/SystemFeature';
import { hubPath, variantKey, type HubView } from '../hubs';
import { useFacetCount, useSystemTags } from '../queries';

/** The largest system, with ways to its best scenarios and into its tags. Without these it stays away. */
export function FeaturedSystem({ system }: { system: GameSystem }) {
  const { t } = useTranslation('scenario');
  const locale = useContentLocale();
  const { data: topRated, isLoading: isCounting } = useFacetCount(system.id);
  const { data: { tags } = {}, isLoading } = useSystemTags(system.id);
  if (isCounting || isLoading) return <FeatureSkeleton />;
  if (topRated === undefined || !tags) return null;

  const facet = (view: HubView, label: string, count: number) => ({
    key: variantKey(view),
    label,
    count,
    href: hubPath(system.id, view),
  });
  return (
    <SystemFeature
      system={system}
      facets={[
        facet('top-rated', t('systems.facet.topRated'), topRated),
        ...featuredTags(system, tags).map((tag) => facet({ tag: tag.name }, tagLabel(tag, locale), tag.modCount)),
      ]}
    />
  );
}

export const FeatureSkeleton = () => <Skeleton width="100%" height={340} borderRadius={18} />;

function featuredTags({ featuredTags: names }: GameSystem, tags: readonly GameSystemTag[]) {
  const chosen = names.length === 0 ? tags : names.flatMap((name) => tags.find((tag) => tag.name === name) ?? []);
  return chosen.slice(0, 5);
}
