import type { Href } from 'expo-router';
import type { StatusAccount } from '@/contract/status';

// Where posts and their authors lead. Texts, since links within posts hold them too.

export const statusPath = (id: string) => `/status/${id}` as const;

/** Members have pages of their own; everybody else is somebody on another server. */
export const profilePath = ({ id, domain }: Pick<StatusAccount, 'id' | 'domain'>): Href & string =>
  domain ? `/actor/${id}` : `/user/${id}`;

/** The posts with a hashtag, which may begin with its "#". */
export const tagPath = (tag: string) =>
  `/tag/${encodeURIComponent(tag.replace(/^#/, '').toLowerCase())}/status` as const;

/** Finds out who a handle belongs to, here or elsewhere, and goes there. */
export const lookupPath = (handle: string) => `/actor/lookup?handle=${encodeURIComponent(handle)}` as const;

/** What the composer can be opened for. All but "new" need a post. */
export const COMPOSER_MODES = ['new', 'reply', 'quote', 'edit', 'mention', 'redraft'] as const;
export type ComposerMode = (typeof COMPOSER_MODES)[number];

/** `draft` and `media`, addresses of pictures without commas, are what the new post starts with. */
export function composePath(mode: ComposerMode, statusId?: string, draft?: string, media: readonly string[] = []) {
  const query = new URLSearchParams({ mode });
  if (statusId) query.set('statusId', statusId);
  if (draft) query.set('draft', draft);
  if (media.length) query.set('media', media.join(','));
  return `/status/compose?${query}` as const;
}
