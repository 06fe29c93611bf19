import { z } from 'zod';
import {
  accountTimelineInputSchema,
  statusViewListOutputSchema,
  statusViewPageOutputSchema,
  type AccountTimelineFilter,
} from '@/contract/status';
import { canSee } from '../data/statusAccess';
import { newestFirst, type Status } from '../data/statuses';
import { statusView } from '../views/status';
import { statusPage } from './timeline';
import { publicProcedure } from './trpc';

const pinnedStatusesInput = z.object({ userId: z.string().min(1) });

/** What an account has written, be it a member's or one on another server. */
export const userStatusProcedures = {
  statuses: publicProcedure
    .input(accountTimelineInputSchema)
    .output(statusViewPageOutputSchema)
    .query(({ ctx: { db, viewer }, input }) =>
      statusPage(
        db,
        viewer,
        input,
        (status) => status.authorId === input.userId && FILTERS[input.filter](status),
      ),
    ),

  pinnedStatuses: publicProcedure
    .input(pinnedStatusesInput)
    .output(statusViewListOutputSchema)
    .query(({ ctx: { db, viewer }, input }) => {
      const pinned = [...db.statuses.values()]
        .filter((status) => status.authorId === input.userId && status.isPinned && canSee(db, status, viewer))
        .sort(newestFirst);
      return { data: pinned.map((status) => statusView(db, status, viewer)) };
    }),
};

const FILTERS: Record<AccountTimelineFilter, (status: Status) => boolean> = {
  posts: ({ replyId }) => !replyId,
  replies: () => true,
  media: ({ attachments }) => attachments.length > 0,
};
