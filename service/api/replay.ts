import { replayDetailInput, replayDetailOutput, replayListInput, replayListOutput } from '@/contract/replay';
import { page } from '../data/paging';
import { replayView } from '../views/replay';
import { found } from './refuse';
import { publicProcedure, router } from './trpc';

export const replayRouter = router({
  list: publicProcedure
    .input(replayListInput)
    .output(replayListOutput)
    .query(({ ctx, input: { filter, sort = {}, ...paging } }) => {
      const shown = [...ctx.db.replays.values()].filter(
        ({ modId, isRecommend }) =>
          (!filter?.modId || modId === filter.modId) &&
          (filter?.isRecommend === undefined || isRecommend === filter.isRecommend),
      );
      const sorted = shown.sort(
        (a, b) =>
          (sort.clickCount && sort.clickCount * (a.clickCount - b.clickCount)) ||
          (sort.createdAt ?? -1) * (a.createdAt.getTime() - b.createdAt.getTime()),
      );
      return page(sorted, paging, (replay) => replayView(ctx, replay));
    }),

  detail: publicProcedure
    .input(replayDetailInput)
    .output(replayDetailOutput)
    .query(({ ctx, input }) => {
      const replay = found(ctx.db.replays.get(input.bvid), 'This replay does not exist any more.');
      replay.clickCount += 1;
      return replayView(ctx, replay);
    }),
});
