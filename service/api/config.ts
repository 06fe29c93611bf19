import { configBannerOutput } from '@/contract/config';
import { publicProcedure, router } from './trpc';

export const configRouter = router({
  banner: publicProcedure.output(configBannerOutput).query(({ ctx }) => ctx.db.banners),
});
