import type { FlashListRef } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import type { TopicListItem, TopicSortKey } from '@/contract/topic';
import { PagedList } from '@/ui/lists/PagedList';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { useTopicPages } from './queries';
import { TopicCard } from './TopicCard';
import { TopicCardSkeleton } from './TopicCardSkeleton';

interface TopicListProps {
  sort: TopicSortKey;
  /** Only topics about this scenario. */
  modId?: string;
  /** Said when there are none. */
  emptyText: string;
  /** Scrolls with the topics. It is told how many there are once that is known. */
  renderHeader?: (total: number | undefined) => ReactElement;
  /** Free at both sides. */
  sideInset?: number;
  /** How many cards hold the place of the first page. */
  skeletonCount?: number;
  /** Left free under the last topic, for what floats there. */
  bottomInset: number;
  ref?: Ref<FlashListRef<TopicListItem>>;
}

/** Topics of the forum, page by page, the most or the newest first. */
export function TopicList({
  sort,
  modId,
  emptyText,
  renderHeader,
  sideInset = 16,
  skeletonCount = 4,
  bottomInset,
  ref,
}: TopicListProps) {
  const query = useTopicPages({ sort: { [sort]: -1 }, modId });
  const topics = usePageItems(query.data, idOf);
  const row = { marginHorizontal: sideInset, marginBottom: 12 };
  return (
    <PagedList
      ref={ref}
      query={query}
      items={topics}
      keyOf={idOf}
      choice={sort}
      ListHeaderComponent={renderHeader?.(query.data?.pages[0]?.totalCount)}
      skeleton={
        <View>
          {Array.from({ length: skeletonCount }, (_, place) => (
            <TopicCardSkeleton key={place} style={row} />
          ))}
        </View>
      }
      empty={<EmptyState scene="noReview" title={emptyText} />}
      renderItem={({ item }) => <TopicCard topic={item} style={row} />}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: bottomInset }}
    />
  );
}
