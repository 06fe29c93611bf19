import type { ImperativeRouter } from 'expo-router';
import { openLink } from '@/frame/links/openLink';
import { showUserCard } from '@/ui/people/showUserCard';
import { MENTION_PREFIX } from './mentionMarkdown';

/** Where a link in a text leads: a mention to the member's card, everything else where links lead. */
export function openRichTextLink(router: ImperativeRouter, destination: string) {
  if (!destination.startsWith(MENTION_PREFIX)) return openLink(router, destination);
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
