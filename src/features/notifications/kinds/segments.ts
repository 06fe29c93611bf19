import type { Href } from 'expo-router';
import type { TFunction } from 'i18next';
import { fromWebMarkdown } from '@/richtext/toWebMarkdown';
import { cutText } from '@/ui/format/textHelpers';
import type { NotificationSegment, NotificationView } from './NotificationView';
import { placeOf } from './placeOf';

type Text = string | null | undefined;

const SNIPPET_LENGTH = 32;

function snippet(text: Text) {
  if (!text) return '';
  return text.length > SNIPPET_LENGTH ? `${cutText(text, SNIPPET_LENGTH)}...` : text;
}

/** The beginning of what somebody wrote, which comes as it is stored. */
export const quote = (content: Text) => snippet(content && fromWebMarkdown(content));

/** A title that leads to its thing; that of a deleted one is gone with it. */
export const titleSegment = (t: TFunction<'account'>, title: Text, href: Href | undefined): NotificationSegment =>
  title ? { text: snippet(title), href } : { text: t('notification_moderation_untitled') };

/** The full title, with a place to go. */
export const chipTo = (title: Text, href: Href | undefined): NotificationView['chip'] =>
  title && href ? { title, href } : undefined;

type Mod = { _id?: string | null; title?: string | null } | null | undefined;

/** "Your review in The Lighthouse: what a storm". */
export const rateTarget = (t: TFunction<'account'>, mod: Mod, targetId: Text, content: Text): NotificationSegment[] => [
  { text: t('notification_your_rate_in') },
  titleSegment(t, mod?.title, placeOf('Mod', mod?._id)),
  { text: t('notification_rate') },
  { text: quote(content), href: placeOf('Rate', targetId) },
];
