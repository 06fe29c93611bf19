import type { TFunction } from 'i18next';
import type { ContentLocale } from '@/catalogue/contentLocale';
import { gameSystemName, tagLabel } from '@/catalogue/gameSystemName';
import type { GameSystem, GameSystemTag, GameSystemTagsOutput } from '@/contract/gameSystem';
import { isHubIndexable, variantKey, type HubView } from './hubs';

export interface HubVariant {
  key: string;
  kind: 'index' | 'facet' | 'tag';
  view: HubView;
  label: string;
  heading: string;
  /** Of scenarios. */
  count: number;
  indexable: boolean;
  featured: boolean;
}

/** A row of tags that say the same sort of thing, such as the era. */
export interface HubTagGroup {
  label: string;
  /** Of the variants in the row. */
  keys: string[];
  primary: boolean;
}

interface Hub {
  variants: HubVariant[];
  groups: HubTagGroup[];
}

interface HubSource extends GameSystemTagsOutput {
  system: GameSystem;
  topRated: number;
  locale: ContentLocale;
  t: TFunction<'scenario'>;
}

export function buildHub(source: HubSource): Hub {
  return { variants: buildVariants(source), groups: buildGroups(source) };
}

function buildVariants({ system, tags, topRated, locale, t }: HubSource): HubVariant[] {
  const name = gameSystemName(system, locale);
  const variant = (kind: HubVariant['kind'], view: HubView, count: number) => ({
    key: variantKey(view),
    kind,
    view,
    count,
    indexable: isHubIndexable(system.id, count),
  });
  const tagVariant = (tag: GameSystemTag, featured: boolean) => {
    const label = tagLabel(tag, locale);
    const heading = t('systems.heading.tag', { system: name, tag: label });
    return { ...variant('tag', { tag: tag.name }, tag.modCount), label, heading, featured };
  };

  const featured = system.featuredTags.flatMap((tagName) => tags.find((tag) => tag.name === tagName) ?? []);
  const others = tags.filter((tag) => !featured.includes(tag));
  return [
    {
      ...variant('index', undefined, system.modCount),
      label: t('systems.facet.index'),
      heading: t('systems.heading.index', { system: name }),
      featured: true,
    },
    {
      ...variant('facet', 'top-rated', topRated),
      label: t('systems.facet.topRated'),
      heading: t('systems.heading.topRated', { system: name }),
      featured: true,
    },
    ...featured.map((tag) => tagVariant(tag, true)),
    ...others.map((tag) => tagVariant(tag, false)),
  ];
}

/** The service's names of era, region and form: what people choose by first. */
const PRIMARY_DIMENSIONS = ['时代', '地域', '形式'];

function buildGroups({ system, tags, dimensions, locale, t }: HubSource): HubTagGroup[] {
  const keysOf = (dimension: string | null) =>
    tags
      .filter((tag) => tag.dimension === dimension && !system.featuredTags.includes(tag.name))
      .map((tag) => variantKey({ tag: tag.name }));
  const primary = (rank: number) => dimensions.filter(({ name }) => PRIMARY_DIMENSIONS.indexOf(name) === rank);

  const inOrder = [...PRIMARY_DIMENSIONS.keys(), -1].flatMap(primary);
  return [
    ...inOrder.map((dimension) => ({
      label: tagLabel(dimension, locale),
      keys: keysOf(dimension.name),
      primary: PRIMARY_DIMENSIONS.includes(dimension.name),
    })),
    { label: t('systems.otherTags'), keys: keysOf(null), primary: false },
  ].filter((group) => group.keys.length > 0);
}
