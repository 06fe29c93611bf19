import {
  boostStatusOutputSchema,
  pinStatusOutputSchema,
  statusIdInputSchema,
  unboostStatusOutputSchema,
} from '@/contract/status';
import type { Db } from '../data/db';
import { notify } from '../data/notifications';
import { isOpen } from '../data/statusAccess';
import type { Status } from '../data/statuses';
import type { User } from '../data/users';
import { writeStatus } from '../data/writeStatus';
import { statusOutput } from '../views/status';
import { okOutput } from './okOutput';
import { readableStatus } from './readableStatus';
import { allow } from './refuse';
import { userProcedure } from './trpc';

const markProcedure = userProcedure.input(statusIdInputSchema);

/** Likes, boosts and pins. Repeating one changes nothing. */
export const statusMarks = {
  like: markProcedure.output(okOutput).mutation(({ ctx: { db, viewer }, input }) => {
    const { id, authorId } = readableStatus(db, viewer, input.statusId);
    const isNew = db.statusLikes.add(viewer._id, id);
    if (isNew && db.users.has(authorId)) {
      notify(db.notifications, authorId, 'like', { statusId: id }, viewer._id);
    }
    return { ok: true };
  }),

  unlike: markProcedure.output(okOutput).mutation(({ ctx: { db, viewer }, input }) => {
    db.statusLikes.remove(viewer._id, input.statusId);
    return { ok: true };
  }),

  boost: markProcedure.output(boostStatusOutputSchema).mutation(({ ctx: { db, viewer }, input }) => {
    const status = readableStatus(db, viewer, input.statusId);
    allow(isOpen(status), 'Only public posts can be boosted.');
    const known = boostOf(db, status, viewer);
    if (known) return { status: statusOutput(db, known, viewer), created: false };

    const boost = writeStatus(db, viewer, { boostedId: status.id, visibility: status.visibility });
    return { status: statusOutput(db, boost, viewer), created: true };
  }),

  unboost: markProcedure.output(unboostStatusOutputSchema).mutation(({ ctx: { db, viewer }, input }) => {
    const boost = boostOf(db, readableStatus(db, viewer, input.statusId), viewer);
    return { removed: boost !== undefined && db.statuses.delete(boost.id) };
  }),

  pin: markProcedure
    .output(pinStatusOutputSchema)
    .mutation(({ ctx: { db, viewer }, input }) => setPin(db, viewer, input.statusId, true)),

  unpin: markProcedure
    .output(pinStatusOutputSchema)
    .mutation(({ ctx: { db, viewer }, input }) => setPin(db, viewer, input.statusId, false)),
};

const boostOf = (db: Db, { id }: Status, { _id }: User) =>
  [...db.statuses.values()].find(({ boostedId, authorId }) => boostedId === id && authorId === _id);

function setPin(db: Db, viewer: User, statusId: string, isPinned: boolean) {
  const status = readableStatus(db, viewer, statusId);
  allow(status.authorId === viewer._id, 'Only its author may pin a post.');
  status.isPinned = isPinned;
  return { pinned: isPinned };
}
