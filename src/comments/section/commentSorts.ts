/** The first one is how comments begin. */
export const COMMENT_SORT_OPTIONS = [
  { labelKey: 'comment_sort_oldest', sortKey: 'createdAt', sortOrder: 1 },
  { labelKey: 'comment_sort_newest', sortKey: 'createdAt', sortOrder: -1 },
  { labelKey: 'comment_sort_likes', sortKey: 'likeCount', sortOrder: -1 },
] as const;

export type CommentSort = (typeof COMMENT_SORT_OPTIONS)[number];
