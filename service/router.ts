import { fileRouter } from './api/file';
import { followRouter } from './api/follow';
import { moduleRouter } from './api/module';
import { notificationRouter } from './api/notification';
import { router } from './api/trpc';
import { userRouter } from './api/user';

/** The API. The app's client is typed from it, by `import type`. */
export const appRouter = router({
  v2: {
    file: fileRouter,
    follow: followRouter,
    module: moduleRouter,
    notification: notificationRouter,
    user: userRouter,
  },
});

export type AppRouter = typeof appRouter;
