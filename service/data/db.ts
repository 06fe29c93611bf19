import type { ConfigBannerItem } from '@/contract/config';
import type { CustomEmoji } from '@/contract/emoji';
import type { Pendant } from '@/contract/pendant';
import type { AdminLogEntry } from './adminLog';
import type { Blocks } from './blocks';
import type { ChangelogRecord } from './changelogs';
import type { Collections } from './collections';
import type { Comments } from './comments';
import type { EditLog } from './editLog';
import type { Feedback } from './feedback';
import type { Gift } from './gifts';
import type { Mod } from './mods';
import type { NotificationRecord } from './notifications';
import type { PlayMarks } from './playMarks';
import type { Character, Play } from './plays';
import type { Rates } from './rates';
import type { Reactions } from './reactions';
import type { Relation } from './Relation';
import type { RemoteActor } from './remoteActors';
import type { Replay } from './replays';
import type { ReportQueue } from './reports';
import type { Status } from './statuses';
import type { Tag } from './tags';
import type { Topics } from './topics';
import type { User } from './users';

/** Everything the service knows. */
export interface Db {
  origin: string;
  users: Map<string, User>;
  follows: Relation;
  blocks: Blocks;
  tags: Map<string, Tag>;
  mods: Map<string, Mod>;
  playMarks: PlayMarks;
  editLog: EditLog;
  /** For entries of the edit log. */
  thanks: Relation;
  adminLogs: AdminLogEntry[];
  banners: ConfigBannerItem[];
  /** Members who don't want to hear every month what became of their contributions. */
  withoutDigest: Set<string>;
  rates: Rates;
  topics: Topics;
  comments: Comments;
  reactions: Reactions;
  collections: Collections;
  /** Of collections. */
  favorites: Relation;
  replays: Map<string, Replay>;
  reportQueue: ReportQueue;
  notifications: Map<string, NotificationRecord>;
  remoteActors: Map<string, RemoteActor>;
  remoteFollows: Relation;
  /** To remote accounts that let followers in one by one. */
  followRequests: Relation;
  emojis: CustomEmoji[];
  statuses: Map<string, Status>;
  statusLikes: Relation;
  plays: Map<string, Play>;
  characters: Map<string, Character>;
  pendants: Map<string, Pendant>;
  ownedPendants: Relation;
  gifts: Map<string, Gift>;
  feedback: Map<number, Feedback>;
  changelogs: Map<string, ChangelogRecord>;
  /** When members last changed their usernames. */
  usernameChanges: Map<string, Date>;
  /** The members who bore a username before, by its small letters. */
  formerUsernames: Map<string, string>;
}
