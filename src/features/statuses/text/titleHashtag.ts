/** The hashtag for posts about something with a title; null for a title without letters. */
export function titleHashtag(title: string): string | null {
  const tag = title
    .normalize('NFKC')
    .replace(/[^\p{L}\p{N}]+/gu, '_')
    .replace(/^_|_$/g, '');
  return /\p{L}/u.test(tag) ? `#${tag}` : null;
}
