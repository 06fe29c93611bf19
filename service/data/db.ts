import { seedAdminLogs } from './adminLog';
import { seedBanners } from './banners';
import type { Blocks } from './blocks';
import { seedChangelogs } from './changelogs';
import { seedConversations } from './seedConversations';
import { seedEmojis } from './emojis';
import { seedFeedback } from './feedback';
import { seedGifts } from './gifts';
import { seedOwnedPendants, seedPendants } from './pendants';
import { seedEditLog, seedThanks } from './seedEditLog';
import type { NotificationRecord } from './notifications';
import { seedMods } from './seedMods';
import { paintCovers } from './paintCovers';
import { seedPlayMarks } from './seedPlayMarks';
import { seedPlays } from './seedPlays';
import { Relation } from './Relation';
import { seedRemoteActors } from './remoteActors';
import { createSample } from './sample';
import { seedStatuses } from './seedStatuses';
import { seedStatusLikes } from './seedStatusLikes';
import { seedTags } from './tags';
import { seedFollows, seedUsers } from './users';

/** Everything the service knows. Each domain seeds its own part, from a stream of its own. */
export function seed({ origin, scenarios }: { origin: string; scenarios: number }) {
  const sample = (domain: string) => createSample(domain, origin);

  const users = seedUsers(sample('user'));
  const follows = seedFollows(sample('follow'), users);
  const tags = seedTags(sample('tag'));
  const mods = seedMods(sample('mod'), users, scenarios);
  const blocks: Blocks = new Map();
  const banners = seedBanners(sample('banner'), sample('mod').id(1));
  const editLog = seedEditLog(sample('log'), users, mods, tags);
  const thanks = seedThanks(sample('thank'), users, editLog);
  const adminLogs = seedAdminLogs(sample('adminLog'), users);
  /** Members who don't want to hear every month what became of their contributions. */
  const withoutDigest = new Set<string>();
  const conversations = seedConversations(sample, users, mods);
  paintCovers(mods);
  const playMarks = seedPlayMarks(sample('playMark'), users, mods, conversations.rates);
  const notifications = new Map<string, NotificationRecord>();

  const remoteActors = seedRemoteActors(sample('actor'));
  const remoteFollows = new Relation();
  const followRequests = new Relation();
  const emojis = seedEmojis(sample('emoji'));
  const statuses = seedStatuses(sample('status'), origin, users, remoteActors);
  const statusLikes = seedStatusLikes(sample('statusLike'), users, remoteActors, statuses);
  const { plays, characters } = seedPlays(sample('play'), users, mods, playMarks);
  const pendants = seedPendants(sample('pendant'));
  const ownedPendants = seedOwnedPendants(users, pendants);
  const gifts = seedGifts(sample('gift'), pendants);
  const feedback = seedFeedback(sample('feedback'), users);
  const changelogs = seedChangelogs(sample('changelog'));
  /** When members last changed their usernames. */
  const usernameChanges = new Map<string, Date>();

  return {
    origin,
    users,
    follows,
    blocks,
    tags,
    mods,
    playMarks,
    editLog,
    thanks,
    adminLogs,
    banners,
    withoutDigest,
    ...conversations,
    notifications,
    remoteActors,
    remoteFollows,
    followRequests,
    emojis,
    statuses,
    statusLikes,
    plays,
    characters,
    pendants,
    ownedPendants,
    gifts,
    feedback,
    changelogs,
    usernameChanges,
  };
}

export type Db = ReturnType<typeof seed>;
