import { declareInput, likeStatusOutput, type LikeableTargetName } from '@/contract/like';
import type { Db } from '../data/db';
import { notify } from '../data/notifications';
import { react, reactionsTo } from '../data/reactions';
import { scoreMods } from '../data/scoreMods';
import { visibleTarget } from '../data/visibleTarget';
import { found } from './refuse';
import { router, userProcedure } from './trpc';

export const likeRouter = router({
  declare: userProcedure
    .input(declareInput)
    .output(likeStatusOutput)
    .mutation(({ ctx: { db, viewer }, input: { targetName, targetId, attitude } }) => {
      const target = found(visibleTarget(db, viewer, targetName, targetId), 'This does not exist any more.');
      const isNew = react(db.reactions, viewer._id, targetId, attitude);
      // The list of notifications knows likes of reviews and comments, and would take a topic for a comment.
      if (isNew && target.ownerId && attitude !== 'dislike' && targetName !== 'Topic') {
        const mod = target.mod && { _id: target.mod._id, title: target.mod.title };
        const data = { targetName, targetId, attitude, content: target.content, mod };
        notify(db.notifications, target.ownerId, 'like', data, viewer._id);
      }
      rescore(db, targetName, targetId);
      return { _id: targetId, ...reactionsTo(db.reactions, targetId, viewer) };
    }),

  cancelDeclare: userProcedure
    .input(declareInput)
    .output(likeStatusOutput)
    .mutation(({ ctx: { db, viewer }, input: { targetName, targetId, attitude } }) => {
      db.reactions[attitude].remove(viewer._id, targetId);
      rescore(db, targetName, targetId);
      return { _id: targetId, ...reactionsTo(db.reactions, targetId, viewer) };
    }),
});

/** What readers think of a review decides how much it weighs in its scenario's score. */
function rescore({ mods, rates, reactions }: Db, targetName: LikeableTargetName, targetId: string) {
  const rate = targetName === 'Rate' ? rates.get(targetId) : undefined;
  if (rate) scoreMods(mods, rates, reactions, rate.modId);
}
