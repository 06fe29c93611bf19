import type { StatusAccount, StatusView } from '@/contract/status';

/** An empty name is none. */
export const accountName = ({ displayName, username }: Pick<StatusAccount, 'displayName' | 'username'>) =>
  displayName || username;

export const accountHandle = ({ username, domain }: { username: string; domain?: string | null }) =>
  domain ? `@${username}@${domain}` : `@${username}`;

/** What a post is dated by. */
export const statusTime = ({ publishedAt, createdAt }: Pick<StatusView, 'publishedAt' | 'createdAt'>) =>
  publishedAt ?? createdAt;

/** What was meant for few is not for others to pass on. */
export const isBoostable = ({ visibility }: Pick<StatusView, 'visibility'>) =>
  visibility === 'public' || visibility === 'unlisted';
