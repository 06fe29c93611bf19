import { useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { StatusView } from '@/contract/status';
import { FollowSuggestions } from '../FollowSuggestions';
import { useModTimeline, useTagTimeline } from '../queries';
import { statusTime } from '../statusFacts';
import { StatusList, type StatusListProps, type StatusListRef } from '../StatusList';
import type { NewPosts } from './newPosts';
import { NewPostsBar } from './NewPostsBar';
import { useHomeTimeline, usePublicTimeline } from './polledTimelines';

export interface TimelineProps {
  header?: ReactElement;
  bottomInset?: number;
  listRef?: Ref<StatusListRef>;
}

export function HomeTimeline(props: TimelineProps) {
  const { t } = useTranslation('social');
  const { query, startOver, newPosts, showNewPosts } = useHomeTimeline();
  const index = suggestionsIndex(query.data?.pages[0]?.data ?? []);
  return (
    <PolledTimeline
      {...props}
      query={query}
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

interface PolledTimelineProps extends Omit<StatusListProps, 'listRef'> {
  listRef?: Ref<StatusListRef>;
  newPosts: NewPosts;
  onShowNewPosts: (newPosts: NewPosts) => void;
}

/** A timeline that is told of new posts, and shows them when somebody asks for them. */
function PolledTimeline({ listRef, newPosts, onShowNewPosts, ...props }: PolledTimelineProps) {
  const list = useRef<StatusListRef>(null);
  useImperativeHandle(listRef, () => list.current!);
  return (
    <View className="flex-1">
      <StatusList {...props} listRef={list} />
      <NewPostsBar
        newPosts={newPosts}
        onShow={(shown) => {
          onShowNewPosts(shown);
          requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: true }));
        }}
      />
    </View>
  );
}

const DAY = 24 * 60 * 60_000;

/** Where today ends, but never on top. Nowhere while all of the first page is of today. */
function suggestionsIndex(firstPage: readonly StatusView[]) {
  const first = firstPage.findIndex((status) => Date.now() - new Date(statusTime(status)).getTime() > DAY);
  return first < 0 ? undefined : Math.max(1, first);
}
