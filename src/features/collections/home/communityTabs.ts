import type { CollectionDto } from '@/contract/collection';

const TOP_COUNT = 5;
const RECENT_MIN_ITEMS = 5;

/** How the community's collections are listed. */
export const COMMUNITY_TABS = {
  popular: {
    label: 'collection.filterPopular',
    title: 'collection.communityPopular',
    input: { sort: { favoriteCount: -1 }, pageSize: 10 },
    isChart: true,
  },
  recent: {
    label: 'collection.filterRecent',
    title: 'collection.communityRecent',
    input: { sort: { createdAt: -1 }, pageSize: 40 },
    isChart: true,
  },
  all: {
    label: 'collection.filterAll',
    title: 'collection.communityAll',
    input: { sort: { favoriteCount: -1 }, pageSize: 12 },
    isChart: false,
  },
} as const;

export type CommunityTab = keyof typeof COMMUNITY_TABS;

/** What a tab shows of the loaded ones. What the editors recommend stands above already, or had its turn. */
export function communityRows(tab: CommunityTab, loaded: CollectionDto[], recommended: CollectionDto[]) {
  const others = loaded.filter(({ _id }) => !recommended.some((pick) => pick._id === _id));
  if (tab === 'all') return others;
  const worthwhile = tab === 'recent' ? others.filter(({ items }) => items.length > RECENT_MIN_ITEMS) : others;
  return worthwhile.slice(0, TOP_COUNT);
}
