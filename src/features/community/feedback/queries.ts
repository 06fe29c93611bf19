import { useMutation } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { GithubIssue } from '@/contract/feedback';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { joinPages, nextPage } from '@/ui/lists/usePageItems';
import { showError } from '@/ui/overlay/showError';

const { feedback } = apiClient.v2;

export const FEEDBACK_STATES = ['open', 'closed', 'all'] as const;
export type FeedbackState = (typeof FEEDBACK_STATES)[number];

export const FEEDBACK_TYPES = ['bug', 'feature', 'question'] as const;
export type FeedbackType = (typeof FEEDBACK_TYPES)[number];

/** As many as one answer may hold: the hub looks for the most wanted among them. */
export const useOpenFeedback = () => apiHooks.v2.feedback.list.useQuery({ state: 'open', perPage: 50 });

export function useFeedbackPages(state: FeedbackState) {
  const query = apiHooks.v2.feedback.list.useInfiniteQuery(
    { state, perPage: 20 },
    { initialCursor: 1, getNextPageParam: nextPage },
  );
  const pages = query.data?.pages;
  const issues = useMemo(() => joinPages((pages ?? []).map(({ issues: data }) => ({ data })), issueKey), [pages]);
  return { query, issues };
}

export const issueKey = ({ number }: GithubIssue) => String(number);

export const useFeedbackIssue = (number: number) => apiHooks.v2.feedback.detail.useQuery({ number });

export function useCreateFeedback() {
  const refreshAfter = useRefreshAfter();
  return useMutation({ mutationFn: create, onSuccess: () => void refreshAfter('changeFeedback'), onError: showError });
}

/** Under way until the comment shows. */
export function useCommentFeedback() {
  const refreshAfter = useRefreshAfter();
  return useMutation({ mutationFn: comment, onSuccess: () => refreshAfter('changeFeedback'), onError: showError });
}

interface NewFeedback {
  type: FeedbackType;
  title: string;
  body: string;
}

const create = (input: NewFeedback): Promise<{ number: number }> =>
  writeOnce<{ number: number }>(
    JSON.stringify(input),
    () => feedback.create.mutate(input),
    async (since) => {
      const { issues } = await feedback.list.query({ state: 'open', perPage: 20 });
      return issues.find(
        ({ title, body, created_at }) =>
          title === input.title && body === input.body && new Date(created_at) >= since,
      );
    },
  );

const comment = (input: { issueNumber: number; body: string }): Promise<{ id: number }> =>
  writeOnce<{ id: number }>(
    JSON.stringify(input),
    () => feedback.createComment.mutate(input),
    async (since) => {
      const { comments } = await feedback.detail.query({ number: input.issueNumber });
      return comments.find(({ body, created_at }) => body === input.body && new Date(created_at) >= since);
    },
  );
