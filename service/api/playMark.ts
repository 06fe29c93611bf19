import {
  myPlayMarkInput,
  playMarkListInput,
  playMarkListOutput,
  playMarkStateSchema,
  setPlayMarkInput,
} from '@/contract/playMark';
import { markedMods } from '../data/markedMods';
import { page } from '../data/paging';
import { modListItem } from '../views/mod';
import { findMod } from './findMod';
import { publicProcedure, router, userProcedure } from './trpc';

export const playMarkRouter = router({
  mine: userProcedure
    .input(myPlayMarkInput)
    .output(playMarkStateSchema)
    .query(({ ctx: { db, viewer }, input }) => db.playMarks.get(viewer._id, input.modId)),

  set: userProcedure
    .input(setPlayMarkInput)
    .output(playMarkStateSchema)
    .mutation(({ ctx, input: { modId, ...change } }) => {
      const mod = findMod(ctx, modId);
      return ctx.db.playMarks.change(ctx.viewer._id, mod._id, change);
    }),

  list: publicProcedure
    .input(playMarkListInput)
    .output(playMarkListOutput)
    .query(({ ctx, input }) => {
      const marks = markedMods(ctx.db, input.userId, input.kind);
      return page(marks, input, ({ mod, markedAt }) => ({ markedAt, mod: modListItem(ctx, mod) }));
    }),
});
