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
  /** Left free under the last topic, for what floats there. */
  bottomInset: number;
  ref?: Ref<FlashListRef<TopicListItem>>;
}

/** Topics of the forum, page by page, the most or the newest first. */
export function TopicList({ sort, modId, emptyText, renderHeader, bottomInset, ref }: TopicListProps) {
  const query = useTopicPages({ sort: { [sort]: -1 }, modId });
  const topics = usePageItems(query.data, idOf);
  return (
    <PagedList
      ref={ref}
      query={query}
      items={topics}
      // In another order it is another row: the list would follow the one being read, which may be far down there.
      keyOf={({ _id }) => `${sort} ${_id}`}
      ListHeaderComponent={renderHeader?.(query.data?.pages[0]?.totalCount)}
      skeleton={<Skeletons />}
      empty={<EmptyState scene="noReview" title={emptyText} />}
      renderItem={({ item }) => <TopicCard topic={item} style={ROW} />}
      contentContainerStyle={{ paddingTop: 8, paddingBottom: bottomInset }}
    />
  );
}

const ROW = { marginHorizontal: 16, marginBottom: 12 };

const Skeletons = () => (
  <View>
    {[0, 1, 2, 3].map((row) => (
      <TopicCardSkeleton key={row} style={ROW} />
    ))}
  </View>
);
