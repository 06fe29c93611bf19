import { notificationListInput, notificationListOutput } from '@/contract/notification';
import { page } from '../data/paging';
import { senderView } from '../views/user';
import { router, userProcedure } from './trpc';

export const notificationRouter = router({
  list: userProcedure
    .input(notificationListInput)
    .output(notificationListOutput)
    .query(({ ctx, input }) => {
      const own = [...ctx.db.notifications.values()]
        .filter(({ userId }) => userId === ctx.viewer._id)
        .toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
      const shown = own.filter(
        ({ type, isUnread }) =>
          (input.type === undefined || type === input.type) &&
          (input.isUnread === undefined || isUnread === input.isUnread),
      );
      return {
        ...page(shown, input, (notification) => {
          const sender = ctx.db.users.get(notification.senderId ?? '');
          return { ...notification, sender: sender ? senderView(sender) : null };
        }),
        unreadCount: own.filter(({ isUnread }) => isUnread).length,
      };
    }),
});
