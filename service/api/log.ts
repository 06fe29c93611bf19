import {
  adminLogListInput,
  adminLogListOutput,
  targetLogInput,
  targetLogOutput,
  type Operator,
} from '@/contract/log';
import type { Db } from '../data/db';
import { page } from '../data/paging';
import { nickNameOf } from '../views/user';
import { publicProcedure, router } from './trpc';

/** What was done, the latest first. */
export const logRouter = router({
  target: publicProcedure
    .input(targetLogInput)
    .output(targetLogOutput)
    .query(({ ctx: { db }, input }) =>
      page(db.editLog.of(input.targetName, input.targetId).toReversed(), input, (entry) => ({
        ...entry,
        operator: operatorView(db, entry.operatorId),
      })),
    ),

  admin: publicProcedure
    .input(adminLogListInput)
    .output(adminLogListOutput)
    .query(({ ctx: { db }, input }) => {
      const entries = db.adminLogs
        .filter(({ type }) => input.type === undefined || type === input.type)
        .toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
      return page(entries, input, (entry) => ({ ...entry, operator: operatorView(db, entry.operatorId) }));
    }),
});

function operatorView({ users }: Db, id: string | null): Operator | null {
  const user = users.get(id ?? '');
  return user ? { id: user._id, nickName: nickNameOf(user), avatarUrl: user.avatarUrl } : null;
}
