import { actorRouter } from './api/actor';
import { blockRouter } from './api/block';
import { changelogRouter } from './api/changelog';
import { collectionRouter } from './api/collection';
import { commentRouter } from './api/comment';
import { configRouter } from './api/config';
import { contributionRouter } from './api/contribution';
import { emojiRouter } from './api/emoji';
import { feedbackRouter } from './api/feedback';
import { fileRouter } from './api/file';
import { followRouter } from './api/follow';
import { gameSystemRouter } from './api/gameSystem';
import { giftRouter } from './api/gift';
import { likeRouter } from './api/like';
import { logRouter } from './api/log';
import { moduleRouter } from './api/module';
import { notificationRouter } from './api/notification';
import { pendantRouter } from './api/pendant';
import { playRouter } from './api/play';
import { playMarkRouter } from './api/playMark';
import { rateRouter } from './api/rate';
import { replayRouter } from './api/replay';
import { reportRouter } from './api/report';
import { statusRouter } from './api/status';
import { tagRouter } from './api/tag';
import { timelineRouter } from './api/timeline';
import { topicRouter } from './api/topic';
import { router } from './api/trpc';
import { userRouter } from './api/user';

/** The API. The app's client is typed from it, by `import type`. */
export const appRouter = router({
  v2: {
    actor: actorRouter,
    block: blockRouter,
    changelog: changelogRouter,
    collection: collectionRouter,
    comment: commentRouter,
    config: configRouter,
    contribution: contributionRouter,
    emoji: emojiRouter,
    feedback: feedbackRouter,
    file: fileRouter,
    follow: followRouter,
    gameSystem: gameSystemRouter,
    gift: giftRouter,
    like: likeRouter,
    log: logRouter,
    module: moduleRouter,
    notification: notificationRouter,
    pendant: pendantRouter,
    play: playRouter,
    playMark: playMarkRouter,
    rate: rateRouter,
    replay: replayRouter,
    report: reportRouter,
    status: statusRouter,
    tag: tagRouter,
    timeline: timelineRouter,
    topic: topicRouter,
    user: userRouter,
  },
});

export type AppRouter = typeof appRouter;
