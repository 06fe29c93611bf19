import type { GameSystem } from '@/contract/gameSystem';
import type { ModListInput } from '@/contract/mod';

/** The page of one game system has views: all of its scenarios, a facet of them, or those with a tag. */
export type HubView = HubFacet | { tag: string } | undefined;
type HubFacet = (typeof HUB_FACETS)[number];

export const HUB_FACETS = ['top-rated'] as const;
/** With fewer scenarios a view is not worth leading anybody to. */
export const HUB_MIN_ITEMS = 10;
export const HUB_PAGE_SIZE = 48;
/** From here on a system has a tile on the systems page, below it a chip. */
export const TILE_MIN_MODS = 30;
export const TOP_PICKS_MIN_RATES = 20;
export const SYSTEMS_PATH = '/systems';

export const isHubFacet = (segment: string): segment is HubFacet => HUB_FACETS.includes(segment as HubFacet);

/** "other" gathers what belongs to no system, so it is none that people look for. */
export const isHubIndexable = (systemId: string, count: number) => systemId !== 'other' && count >= HUB_MIN_ITEMS;

/** The systems worth a page, those with the most scenarios first. */
export function hubSystems(systems: readonly GameSystem[]) {
  return systems
    .filter((system) => isHubIndexable(system.id, system.modCount))
    .sort((one, other) => other.modCount - one.modCount);
}

export function systemCovers({ coverUrl, sampleCovers }: Pick<GameSystem, 'coverUrl' | 'sampleCovers'>) {
  return coverUrl ? [coverUrl, ...sampleCovers] : sampleCovers;
}

export function hubPath(systemId: string, view?: HubView): `/systems/${string}` {
  const path = `${SYSTEMS_PATH}/${encodeURIComponent(systemId)}` as const;
  if (!view) return path;
  return typeof view === 'string' ? `${path}/${view}` : `${path}/tags/${encodeURIComponent(view.tag)}`;
}

export const hubTag = (view?: HubView) => (typeof view === 'object' ? view.tag : undefined);

export const hubSortKey = (view?: HubView) => (view === 'top-rated' ? 'rateAvg' : 'rateCount');

export function hubQuery(systemId: string, view?: HubView) {
  const tag = hubTag(view);
  return {
    pageSize: HUB_PAGE_SIZE,
    filter: { gameSystem: systemId },
    sort: { [hubSortKey(view)]: -1 },
    tagsMode: 'all',
    ...(tag && { tags: [tag] }),
  } satisfies ModListInput;
}

/** Tells the views of one system apart. */
export function variantKey(view?: HubView) {
  if (!view) return 'index';
  return typeof view === 'string' ? view : `tag:${view.tag}`;
}
