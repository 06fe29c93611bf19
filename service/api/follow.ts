import {
  followListInput,
  followListOutput,
  followStateOutput,
  followSuggestionsInput,
  followSuggestionsOutput,
  followTargetInput,
} from '@/contract/follow';
import type { Db } from '../data/db';
import { notify } from '../data/notifications';
import { page } from '../data/paging';
import { suggestUsers } from '../data/suggestUsers';
import type { User } from '../data/users';
import { userView } from '../views/user';
import { refuse } from './refuse';
import { publicProcedure, router, userProcedure } from './trpc';

export const followRouter = router({
  follow: userProcedure
    .input(followTargetInput)
    .output(followStateOutput)
    .mutation(({ ctx: { db, viewer }, input }) => {
      const target = db.users.get(input.targetUserId);
      if (!target || target.deletedAt) refuse('NOT_FOUND', 'This member does not exist.');
      if (target === viewer) refuse('BAD_REQUEST', 'You cannot follow yourself.');
      if (db.follows.add(viewer._id, target._id)) notify(db.notifications, target._id, 'follow', {}, viewer._id);
      return { following: true, requested: false };
    }),

  unfollow: userProcedure
    .input(followTargetInput)
    .output(followStateOutput)
    .mutation(({ ctx: { db, viewer }, input }) => {
      db.follows.remove(viewer._id, input.targetUserId);
      return { following: false, requested: false };
    }),

  isFollowing: userProcedure
    .input(followTargetInput)
    .output(followStateOutput)
    .query(({ ctx: { db, viewer }, input }) => ({
      following: db.follows.has(viewer._id, input.targetUserId),
      requested: false,
    })),

  followers: publicProcedure
    .input(followListInput)
    .output(followListOutput)
    .query(({ ctx, input }) => {
      const followers = membersOf(ctx.db, ctx.db.follows.to(input.userId));
      return page(followers, input, (user) => userView(ctx.db, user, ctx.viewer));
    }),

  followings: publicProcedure
    .input(followListInput)
    .output(followListOutput)
    .query(({ ctx, input }) => {
      const followings = membersOf(ctx.db, ctx.db.follows.of(input.userId));
      return page(followings, input, (user) => userView(ctx.db, user, ctx.viewer));
    }),

  suggestions: userProcedure
    .input(followSuggestionsInput)
    .output(followSuggestionsOutput)
    .query(({ ctx: { db, viewer }, input }) =>
      suggestUsers(db, viewer)
        .slice(0, input.limit)
        .map(({ user, sources }) => ({ user: userView(db, user, viewer), sources })),
    ),
});

/** The latest first. */
function membersOf(db: Db, ids: ReadonlySet<string>): User[] {
  return [...ids].reverse().flatMap((id) => db.users.get(id) ?? []);
}
