/*
 * Turns a public, signed review into a post of up to three paragraphs and hands it to writeStatus.
 */
import type { Db } from './db';
import { titleHashtag } from './hashtags';
import { isPublicReview, type Rate } from './rates';
import { excerpt } from './targets';
import type { User } from './users';
import { writeStatus } from './writeStatus';

/** Puts a review on the timeline as well, unless it is private or unsigned. */
export function shareReview(db: Db, author: User, rate: Rate) {
  if (!isPublicReview(rate) || rate.isAnonymous) return;
  const title = db.mods.get(rate.modId)?.title ?? '';
  const tag = titleHashtag(title);
  // Ten points become five stars: 7 is halved to 3.5 and rounded to 4.
  const stars = '★'.repeat(Math.round(rate.rate / 2));
  // Square brackets in a title would break the Markdown link text, so they are dropped.
  const link = `[${title.replace(/[[\]]/g, '')}](${db.origin}/rate/${rate._id})`;
  const lines = [`${link} ${stars}`.trim(), excerpt(rate.remark), tag && `#${tag}`];
  writeStatus(db, author, { content: lines.filter(Boolean).join('\n\n') });
}
