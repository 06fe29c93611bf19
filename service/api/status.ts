import { z } from 'zod';
import {
  statusAccountPageInputSchema,
  statusAccountPageOutputSchema,
  statusContextOutputSchema,
  statusIdInputSchema,
  statusViewPageOutputSchema,
  statusViewSchema,
} from '@/contract/status';
import type { Db } from '../data/db';
import { canSee } from '../data/statusAccess';
import type { Status } from '../data/statuses';
import type { User } from '../data/users';
import { accountView } from '../views/account';
import { statusView, threadOf } from '../views/status';
import { statusMarks } from './statusMarks';
import { statusWrites } from './statusWrites';
import { statusPage } from './timeline';
import { publicProcedure, router } from './trpc';

const statusByUriInput = z.object({ uri: z.string() });
const statusRepliesInput = statusAccountPageInputSchema.extend({ limit: z.int().min(1).max(50).default(20) });

export const statusRouter = router({
  ...statusWrites,
  ...statusMarks,

  detail: publicProcedure
    .input(statusIdInputSchema)
    .output(statusViewSchema.nullable())
    .query(({ ctx: { db, viewer }, input }) => {
      const status = visibleStatus(db, viewer, input.statusId);
      return status ? statusView(db, status, viewer) : null;
    }),

  byUri: publicProcedure
    .input(statusByUriInput)
    .output(statusViewSchema.nullable())
    .query(({ ctx: { db, viewer }, input }) => {
      const status = [...db.statuses.values()].find(({ uri }) => uri === input.uri);
      return status && canSee(db, status, viewer) ? statusView(db, status, viewer) : null;
    }),

  context: publicProcedure
    .input(statusIdInputSchema)
    .output(statusContextOutputSchema)
    .query(({ ctx: { db, viewer }, input }) => {
      const status = visibleStatus(db, viewer, input.statusId);
      const above = status ? threadOf(db, status).filter((ancestor) => canSee(db, ancestor, viewer)) : [];
      return { ancestors: above.map((ancestor) => statusView(db, ancestor, viewer)) };
    }),

  replies: publicProcedure
    .input(statusRepliesInput)
    .output(statusViewPageOutputSchema)
    .query(({ ctx: { db, viewer }, input }) =>
      statusPage(db, viewer, input, ({ replyId }) => replyId === input.statusId),
    ),

  likedBy: publicProcedure
    .input(statusAccountPageInputSchema)
    .output(statusAccountPageOutputSchema)
    .query(({ ctx: { db, viewer }, input }) => {
      const status = visibleStatus(db, viewer, input.statusId);
      return accountPage(db, status ? [...db.statusLikes.to(status.id)] : [], input);
    }),

  boostedBy: publicProcedure
    .input(statusAccountPageInputSchema)
    .output(statusAccountPageOutputSchema)
    .query(({ ctx: { db, viewer }, input }) => {
      const status = visibleStatus(db, viewer, input.statusId);
      const boosts = [...db.statuses.values()].filter(({ boostedId }) => status && boostedId === status.id);
      return accountPage(
        db,
        boosts.map(({ authorId }) => authorId),
        input,
      );
    }),
});

function visibleStatus(db: Db, viewer: User | null, id: string): Status | undefined {
  const status = db.statuses.get(id);
  return status && canSee(db, status, viewer) ? status : undefined;
}

/** The latest first. The cursor is the last account shown. */
function accountPage(db: Db, ids: string[], { cursor, limit }: { cursor?: string; limit: number }) {
  const latest = ids.toReversed();
  const start = cursor ? latest.indexOf(cursor) + 1 : 0;
  const shown = latest.slice(start, start + limit);
  return {
    data: shown.flatMap((id) => accountView(db, id) ?? []),
    nextCursor: start + limit < latest.length ? (shown.at(-1) ?? null) : null,
  };
}
