import { notifyManager } from '@tanstack/react-query';
import { useState, type ReactElement, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { StatusView } from '@/contract/status';
import { FollowSuggestions, useFollowSuggestions } from '../FollowSuggestions';
import { useModTimeline, useTagTimeline } from '../queries';
import { statusTime } from '../statusFacts';
import { StatusList, type StatusListProps, type StatusListRef } from '../StatusList';
import type { NewPosts } from './newPosts';
import { NewPostsBar } from './NewPostsBar';
import { useHomeTimeline, usePublicTimeline } from './polledTimelines';

interface TimelineProps {
  header?: ReactElement;
  bottomInset?: number;
  listRef?: Ref<StatusListRef>;
}

export function HomeTimeline(props: TimelineProps) {
  const { t } = useTranslation('social');
  const { query, startOver, newPosts, showNewPosts } = useHomeTimeline();
  const firstPage = query.data?.pages[0]?.data ?? [];
  const index = suggestionsIndex(firstPage, query.dataUpdatedAt);
  // Whoever has followed somebody meanwhile isn't told once more that there is nothing.
  const isFilling = query.isFetching && !firstPage.length;
  // Asked for before their row comes up, or they would push away what is being read there.
  useFollowSuggestions(index !== undefined);
  return (
    <PolledTimeline
      {...props}
      query={isFilling ? { ...query, isPending: true } : query}
      newPosts={newPosts}
      onShowNewPosts={showNewPosts}
      emptyText={t('status.homeEmpty')}
      emptyExtra={<FollowSuggestions onDone={startOver} />}
      inline={index === undefined ? undefined : { index, node: <FollowSuggestions /> }}
    />
  );
}

export function PublicTimeline({ local, ...props }: TimelineProps & { local: boolean }) {
  const { t } = useTranslation('social');
  const { query, newPosts, showNewPosts } = usePublicTimeline(local);
  return (
    <PolledTimeline
      {...props}
      query={query}
      newPosts={newPosts}
      onShowNewPosts={showNewPosts}
      emptyText={t('status.publicEmpty')}
    />
  );
}

export function TagTimeline({ tag, ...props }: TimelineProps & { tag: string }) {
  const { t } = useTranslation('social');
  return <StatusList {...props} query={useTagTimeline(tag)} emptyText={t('status.tagEmpty')} />;
}

export function ModTimeline({ modId, ...props }: TimelineProps & { modId: string }) {
  const { t } = useTranslation('social');
  return <StatusList {...props} query={useModTimeline(modId)} emptyText={t('scenarioTimeline.empty')} />;
}

interface PolledTimelineProps extends StatusListProps {
  newPosts: NewPosts;
  onShowNewPosts: (newPosts: NewPosts) => void;
}

/** A timeline that is told of new posts, and shows them when somebody asks for them. */
function PolledTimeline({ newPosts, onShowNewPosts, ...props }: PolledTimelineProps) {
  // A list keeps what is being read in its place, however far down. With new posts another one begins, at its top.
  const [listNumber, setListNumber] = useState(0);
  return (
    <View className="flex-1">
      <StatusList key={listNumber} {...props} />
      <NewPostsBar
        newPosts={newPosts}
        onShow={(shown) => {
          notifyManager.batch(() => {
            onShowNewPosts(shown);
            notifyManager.schedule(() => setListNumber((number) => number + 1));
          });
        }}
      />
    </View>
  );
}

const DAY = 24 * 60 * 60_000;

/** Where the last day ended when the posts were read, but never on top. Nowhere while all of the first page is of that day. */
function suggestionsIndex(firstPage: readonly StatusView[], readAt: number) {
  const first = firstPage.findIndex((status) => readAt - new Date(statusTime(status)).getTime() > DAY);
  return first < 0 ? undefined : Math.max(1, first);
}
