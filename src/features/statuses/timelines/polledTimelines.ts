import { useIsFocused } from 'expo-router';
import { apiHooks } from '@/frame/api/apiHooks';
import { LIVE_QUERY, PAGE, PAGED } from '../queries';
import { useStatusViewer } from '../useStatusViewer';
import { findNewPosts, prependPosts, type NewPosts } from './newPosts';

const MINUTE = 60_000;

const POLL = { limit: 10 };

/** Nothing moves under a reader's eyes: what is new is looked for beside the list, and comes in when asked for. */
const STILL = {
  ...PAGED,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
  // Only where something was written or deleted meanwhile.
  refetchOnMount: (query: { state: { isInvalidated: boolean } }) => query.state.isInvalidated,
} as const;

/** Every minute, and at once for whoever comes back. */
function usePolling(isEnabled: boolean) {
  const isShown = useIsFocused();
  return { ...LIVE_QUERY, enabled: isEnabled && isShown, refetchInterval: MINUTE };
}

/** What those whom the viewer follows write. */
export function useHomeTimeline() {
  const { isAuthenticated } = useStatusViewer();
  const { home } = apiHooks.useUtils().v2.timeline;
  const query = apiHooks.v2.timeline.home.useInfiniteQuery(PAGE, { ...STILL, enabled: isAuthenticated });
  const poll = apiHooks.v2.timeline.home.useQuery(POLL, usePolling(isAuthenticated && !!query.data));
  const startOver = () => home.reset();
  return {
    query,
    startOver,
    newPosts: findNewPosts(poll.data, query.data?.pages[0]),
    showNewPosts({ gap, statuses }: NewPosts) {
      if (gap) void startOver();
      else home.setInfiniteData(PAGE, (loaded) => prependPosts(loaded, statuses));
    },
  };
}

/** What everybody writes, here alone or on other servers too. */
export function usePublicTimeline(local: boolean) {
  const { ready } = useStatusViewer();
  const timeline = apiHooks.useUtils().v2.timeline.public;
  const page = { ...PAGE, local };
  const query = apiHooks.v2.timeline.public.useInfiniteQuery(page, { ...STILL, enabled: ready });
  const poll = apiHooks.v2.timeline.public.useQuery({ ...POLL, local }, usePolling(ready && !!query.data));
  return {
    query,
    newPosts: findNewPosts(poll.data, query.data?.pages[0]),
    showNewPosts({ gap, statuses }: NewPosts) {
      if (gap) void timeline.reset();
      else timeline.setInfiniteData(page, (loaded) => prependPosts(loaded, statuses));
    },
  };
}
