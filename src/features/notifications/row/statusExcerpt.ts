import type { StatusView } from '@/contract/status';
import { decodeEntities } from '@/features/statuses/decodeEntities';

/** Far more than two lines show. Of a stranger's endless post the patterns below would take minutes to read all. */
const LONGEST = 2000;

/** How a post begins, on one line and without its marks. */
export function statusExcerpt(content: StatusView['content'], contentType: StatusView['contentType']) {
  const text = (content ?? '').slice(0, LONGEST);
  const plain = (contentType === 'html' ? text.replace(/<[^>]*>/g, ' ') : text)
    .replace(/\[([^\]]*)\]\(mention:[^)]*\)/g, '@$1')
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    // A mark before a space is one that somebody meant, and "&#39;" is an apostrophe.
    .replace(/(?:[*_`~>]|(?<!&)#)(?=\S)|\\/g, '');
  // Last: what somebody wrote as a reference is no mark, and no tag.
  return decodeEntities(plain).replace(/\s+/g, ' ').trim();
}
