import { router } from 'expo-router';
import { openLink } from '@/frame/links/openLink';
import { isWebAddress } from '@/platform/isWebAddress';
import { openRichTextLink } from '@/richtext/openRichTextLink';
import { lookupPath, tagPath } from '../statusPaths';
import type { StatusLink } from './StatusNode';

/** Where a press on a link in a post leads. */
export function openStatusLink({ role, text, href }: StatusLink) {
  if (role === 'hashtag') router.push(tagPath(text));
  else if (role === 'mention') router.push(lookupPath(mentionHandle(text, href)));
  else if (isWebAddress(href)) openLink(href);
  else openRichTextLink(href);
}

/** Other servers write "@mira" and have the address say where she is. */
export function mentionHandle(mention: string, href: string): string {
  const handle = mention.trim().replace(/^@/, '');
  const [, host] = /^https?:\/\/([^/]+)/i.exec(href) ?? [];
  return handle.includes('@') || !host ? handle : `${handle}@${host}`;
}
