import { fileAssumeOutput } from '@/contract/file';
import { router, userProcedure } from './trpc';

export const fileRouter = router({
  assume: userProcedure.output(fileAssumeOutput).query(({ ctx }) => ctx.lendCredentials(ctx.viewer._id)),
});
