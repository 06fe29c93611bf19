import {
  gameSystemListOutput,
  gameSystemTagsInput,
  gameSystemTagsOutput,
  type GameSystem,
} from '@/contract/gameSystem';
import type { Db } from '../data/db';
import { GAME_SYSTEMS } from '../data/gameSystems';
import { countValues } from '../data/modConfig';
import { isListed } from '../data/mods';
import { found } from './refuse';
import { publicProcedure, router } from './trpc';

export const gameSystemRouter = router({
  list: publicProcedure.output(gameSystemListOutput).query(({ ctx }) => {
    const mods = listedByFame(ctx.db);
    return GAME_SYSTEMS.map((system): GameSystem => {
      const ofSystem = mods.filter(({ gameSystemId }) => gameSystemId === system.id);
      const [coverUrl = '', ...sampleCovers] = ofSystem.flatMap((mod) => mod.coverUrl || []).slice(0, 4);
      return { ...system, modCount: ofSystem.length, coverUrl, sampleCovers };
    });
  }),

  tags: publicProcedure
    .input(gameSystemTagsInput)
    .output(gameSystemTagsOutput)
    .query(({ ctx: { db }, input }) => {
      found(
        GAME_SYSTEMS.find(({ id }) => id === input.id),
        'This game system does not exist.',
      );
      const mods = listedByFame(db).filter(({ gameSystemId }) => gameSystemId === input.id);
      const counts = [...countValues(mods, (mod) => mod.tags)].sort((a, b) => b[1] - a[1]);
      const tags = counts.map(([name, modCount]) => {
        const { names = {}, dimension = null } = db.tags.get(name) ?? {};
        return { name, names, modCount, dimension };
      });
      const dimensions = [...new Set(tags.flatMap(({ dimension }) => dimension ?? []))];
      return {
        tags,
        dimensions: dimensions.map((name) => ({ name, names: db.tags.get(name)?.names ?? {} })),
      };
    }),
});

const listedByFame = ({ mods }: Db) =>
  [...mods.values()].filter(isListed).sort((a, b) => b.viewCount - a.viewCount);
