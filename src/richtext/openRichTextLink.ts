import { isAppLink } from '@/frame/links/links';
import { openLink } from '@/frame/links/openLink';
import { openWithSystem } from '@/platform/openWithSystem';
import { showUserCard } from '@/ui/people/showUserCard';
import { MENTION_PREFIX } from './mentionMarkdown';

/** People write "www.a.com" and "a.example/map". "map.pdf" and "later" are no sites. */
const SITE = /^(?:www\.|(?:[\w%-]+\.)+(?:[a-z]{2,}(?::\d+)?\/|(?:com|net|org)$))/i;

/** Where a link in a text leads: a mention to the member's card, our own pages in the app, all others out of it. */
export function openRichTextLink(written: string) {
  const address = written.trim();
  const destination = SITE.test(address) ? `https://${address}` : address;
  if (isAppLink(destination)) return openLink(destination);
  if (!destination.startsWith(MENTION_PREFIX)) return openWithSystem(destination);
  const userId = memberOf(destination);
  if (userId) showUserCard(userId);
}

function memberOf(mention: string) {
  try {
    return decodeURIComponent(mention.slice(MENTION_PREFIX.length));
  } catch {
    return '';
  }
}
