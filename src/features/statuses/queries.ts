import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { AccountTimelineFilter, StatusAccount, VotePollInput } from '@/contract/status';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { nextPage } from '@/ui/lists/usePageItems';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { accountHandle } from './statusFacts';
import { findCachedStatus, patchCachedStatus } from './statusCache';
import { useStatusViewer } from './useStatusViewer';

/** Talk goes on: what was read of it is old at once, and is read again wherever it is shown again. */
export const LIVE_QUERY = { staleTime: 0 };
export const PAGE = { limit: 20 };
export const PAGED = { ...LIVE_QUERY, getNextPageParam: nextPage };

/** Null for a post that isn't there, or not for the viewer. What a list knows of it shows until the answer comes. */
export function useStatus(statusId: string) {
  const { ready } = useStatusViewer();
  const queryClient = useQueryClient();
  return apiHooks.v2.status.detail.useQuery(
    { statusId },
    { ...LIVE_QUERY, enabled: ready && !!statusId, placeholderData: () => findCachedStatus(queryClient, statusId) },
  );
}

/** The posts above one in its thread, the first one first. */
export function useStatusContext(statusId: string) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.status.context.useQuery({ statusId }, { ...LIVE_QUERY, enabled: ready && !!statusId });
}

export function useStatusReplies(statusId: string) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.status.replies.useInfiniteQuery(
    { statusId, ...PAGE },
    { ...PAGED, enabled: ready && !!statusId },
  );
}

export function useTagTimeline(tag: string) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.timeline.tag.useInfiniteQuery({ tag, ...PAGE }, { ...PAGED, enabled: ready && !!tag });
}

export function useModTimeline(modId: string) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.timeline.mod.useInfiniteQuery({ modId, ...PAGE }, { ...PAGED, enabled: ready });
}

export function useAccountStatuses(userId: string, filter: AccountTimelineFilter, isEnabled = true) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.user.statuses.useInfiniteQuery(
    { userId, filter, ...PAGE },
    { ...PAGED, enabled: ready && isEnabled },
  );
}

export function usePinnedStatuses(userId: string, isEnabled: boolean) {
  const { ready } = useStatusViewer();
  return apiHooks.v2.user.pinnedStatuses.useQuery({ userId }, { ...LIVE_QUERY, enabled: ready && isEnabled });
}

export type InteractionKind = 'likedBy' | 'boostedBy';

export function useInteractions(statusId: string, kind: InteractionKind) {
  return apiHooks.v2.status[kind].useInfiniteQuery({ statusId }, PAGED);
}

/** Ends once the post was read again with the vote in it. */
export function useVote() {
  const { t } = useTranslation('social');
  const queryClient = useQueryClient();
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: (vote: VotePollInput) => client.v2.status.vote.mutate(vote),
    onSuccess: async (poll, { statusId }) => {
      showSuccess(t('status.poll.voted'));
      await refreshAfter('changeStatus');
      // A post that couldn't be read again would ask for the same vote, which is refused.
      patchCachedStatus(queryClient, statusId, (copy) => (copy.poll?.ownVotes.length ? {} : { poll }));
    },
    onError: showError,
  });
}

export function useBlockAuthor() {
  const { t } = useTranslation('social');
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: ({ id }: StatusAccount) => client.v2.block.block.mutate({ targetName: 'User', targetId: id }),
    onSuccess: (_answer, account) => {
      showSuccess(t('status.blocked', { name: accountHandle(account) }));
      void refreshAfter('block');
    },
    onError: showError,
  });
}
