import type { GithubComment, GithubIssue, GithubLabel, GithubUser } from '@/contract/feedback';
import type { User } from './users';

export type FeedbackType = 'bug' | 'feature' | 'question';

/** An issue of the public tracker. */
export interface Feedback {
  issue: GithubIssue;
  /** The member who wrote it here, not on the tracker. */
  reporterId: string | null;
  comments: GithubComment[];
}

export const TRACKER = 'https://tracker.example/orvanel/issues';

export const FEEDBACK_LABELS: Record<FeedbackType, GithubLabel> = {
  bug: { id: 1, name: 'bug', color: 'd73a4a', description: 'Something is broken' },
  feature: { id: 2, name: 'feature', color: 'a2eeef', description: 'Something new' },
  question: { id: 3, name: 'question', color: 'd876e3', description: null },
};

export function createComment(
  id: number,
  issue: number,
  user: User,
  body: string,
  createdAt: string,
): GithubComment {
  return {
    id,
    body,
    html_url: `${TRACKER}/${issue}#comment-${id}`,
    created_at: createdAt,
    user: trackerUser(user),
  };
}

export function trackerUser({ _id, nickName, username, avatarUrl }: User): GithubUser {
  return {
    id: Number.parseInt(_id.slice(-6), 16),
    login: username ?? nickName,
    avatar_url: avatarUrl,
    html_url: `https://tracker.example/${username ?? _id}`,
  };
}
