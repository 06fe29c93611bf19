const HASHTAG = /(?<![\p{L}\p{N}_/&])#([\p{L}\p{N}_]*\p{L}[\p{L}\p{N}_]*)/gu;

/** The hashtags of a text, HTML included, in the form in which they are compared. */
export function hashtagsIn(text: string): Set<string> {
  const visible = text.replace(/<[^>]*>/g, '');
  return new Set([...visible.matchAll(HASHTAG)].map(([, name]) => hashtagKey(name ?? '')));
}

export const hashtagKey = (name: string) => name.replace(/^#/, '').normalize('NFKC').toLowerCase();

/** The hashtag under which people write about a scenario; null for a title without a letter. */
export function titleHashtag(title: string): string | null {
  const name = title
    .normalize('NFKC')
    .replace(/[^\p{L}\p{N}]+/gu, '_')
    .replace(/^_+|_+$/g, '');
  return /\p{L}/u.test(name) ? hashtagKey(name) : null;
}
