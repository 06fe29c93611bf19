import type { Db } from './db';
import { excerpt } from './excerpt';
import { titleHashtag } from './hashtags';
import { markReviewed } from './markPlayed';
import { mentionedIn } from './mentions';
import { isPublicReview, type Rate } from './rates';
import { tellMentioned } from './tellMentioned';
import type { User } from './users';
import { writeStatus } from './writeStatus';

/** What a new review or bookmark brings about beside the score. A private or unsigned one is never posted. */
export function publishReview(db: Db, author: User, rate: Rate, isPosted = false) {
  markReviewed(db.playMarks, rate);
  if (!isPublicReview(rate)) return;

  const title = db.mods.get(rate.modId)?.title ?? '';
  const mention = {
    target: { kind: 'Rate', id: rate._id, modId: rate.modId, title },
    context: { kind: 'body', content: excerpt(rate.remark) },
  };
  tellMentioned(db, mentionedIn(rate.remark), mention, rate.isAnonymous ? null : author._id);
  if (!isPosted || rate.isAnonymous) return;

  const tag = titleHashtag(title);
  const stars = '★'.repeat(Math.round(rate.rate / 2));
  const link = `[${title.replace(/[[\]]/g, '')}](${db.origin}/rate/${rate._id})`;
  const lines = [`${link} ${stars}`.trim(), excerpt(rate.remark), tag && `#${tag}`];
  writeStatus(db, author, { content: lines.filter(Boolean).join('\n\n') });
}
