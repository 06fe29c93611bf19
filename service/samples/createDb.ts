import { Relation } from '../data/Relation';
import type { Blocks } from '../data/blocks';
import type { Db } from '../data/db';
import type { NotificationRecord } from '../data/notifications';
import { createSample } from '../data/sample';
import { addAppeals } from './appeals';
import { addBlocks } from './blocks';
import { addLovedMods } from './lovedMods';
import { paintCovers } from './paintCovers';
import { addRarePosts } from './rarePosts';
import { addSecondPages } from './secondPages';
import { seedAdminLogs } from './seedAdminLogs';
import { seedBanners } from './seedBanners';
import { seedChangelogs } from './seedChangelogs';
import { seedConversations } from './seedConversations';
import { seedEditLog, seedThanks } from './seedEditLog';
import { seedEmojis } from './seedEmojis';
import { seedFeedback } from './seedFeedback';
import { seedGifts } from './seedGifts';
import { seedMods } from './seedMods';
import { seedNotifications } from './seedNotifications';
import { seedOwnedPendants, seedPendants } from './seedPendants';
import { seedPlayMarks } from './seedPlayMarks';
import { seedPlays } from './seedPlays';
import { seedRemoteActors } from './seedRemoteActors';
import { seedStatuses } from './seedStatuses';
import { seedStatusLikes } from './seedStatusLikes';
import { seedTags } from './seedTags';
import { seedFollows, seedUsers } from './seedUsers';

interface Settings {
  origin: string;
  /** How many there are in the catalogue. */
  scenarios: number;
}

/** The sample data as at start, with the news that it has brought everybody. */
export function createDb(settings: Settings): Db {
  const sample = (domain: string) => createSample(domain, settings.origin);
  const db = seed(settings);
  addLovedMods(sample('lovedMod'), db);
  addRarePosts(sample('rarePost'), db);
  addSecondPages(sample('secondPage'), db);
  addBlocks(sample('block'), db);
  addAppeals(sample('appeal'), db);
  seedNotifications(sample('notification'), db);
  return db;
}

/** Each domain seeds its own part, from a stream of its own. */
function seed({ origin, scenarios }: Settings): Db {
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
    formerUsernames: new Map(),
  };
}
