import { modActionOutput, modRandomInput, modRandomOutput, modRecordViewInput } from '@/contract/mod';
import { filteredMods } from '../data/modFilter';
import { modView } from '../views/mod';
import { found } from './refuse';
import { publicProcedure, router } from './trpc';

export const moduleRouter = router({
  random: publicProcedure
    .input(modRandomInput)
    .output(modRandomOutput)
    .query(({ ctx, input }) => {
      const mods = filteredMods(ctx.db, input);
      const mod = mods[Math.floor(Math.random() * mods.length)];
      return mod ? modView(ctx.db, mod, ctx.viewer) : null;
    }),

  recordView: publicProcedure
    .input(modRecordViewInput)
    .output(modActionOutput)
    .mutation(({ ctx, input }) => {
      found(ctx.db.mods.get(input.id), 'This scenario does not exist.').viewCount += 1;
      return { success: true };
    }),
});
