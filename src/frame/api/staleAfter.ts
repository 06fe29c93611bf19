import { useQueryClient } from '@tanstack/react-query';
import type { AppRouter } from '../../../service/router';

type V2 = AppRouter['_def']['record']['v2'];
/** A router such as "rate", or one of its queries such as "rate.list". */
type Query = { [Router in keyof V2 & string]: Router | `${Router}.${keyof V2[Router] & string}` }[keyof V2 & string];

/** Wherever a scenario is listed. */
const SCENARIO_LISTS = ['module.list', 'module.hot', 'module.recommend', 'module.related'] as const;
/** Wherever one is listed, named or counted. */
const SCENARIO_PLACES = [
  ...SCENARIO_LISTS,
  'block',
  'collection',
  'contribution',
  'gameSystem',
  'play',
  'playMark',
  'rate',
  'replay',
  'tag',
  'topic',
  'user.publicProfile',
  'user.deletionCheck',
  'module.config',
] as const;
/** What counts somebody's plays, and the scenarios that they have played. */
const PLAYED = ['playMark', 'user.publicProfile', 'module.detail'] as const;
const SCENARIO_ENTRY = [
  'module.detail',
  'log.target',
  'contribution.modMaintainers',
  // Whoever changes one looks after it, which their profile tells.
  'contribution.summary',
  'contribution.calendar',
  'contribution.maintainedMods',
] as const;

/** Wherever posts are read. */
const STATUSES = ['status', 'timeline', 'user.statuses', 'user.pinnedStatuses'] as const;

/** Where blocked people and their words are missing. */
const BLOCKABLE = ['block', 'follow', 'user', 'rate', 'topic', 'comment', 'status', 'timeline'] as const;

/**
 * What each deed makes stale, a line a deed. Whoever adds a screen adds its queries to the deeds that change what it
 * shows. What is on screen is read again at once, the rest when it is next shown.
 */
const STALE_AFTER = {
  changeReview: ['rate', 'module.detail', 'playMark', 'user.publicProfile', 'contribution'],
  reactToReview: ['rate'],
  markScenario: ['playMark.list', 'module.detail', 'user.publicProfile'],
  changeScenario: [...SCENARIO_ENTRY, 'contribution'],
  createScenario: [...SCENARIO_LISTS, 'tag', 'contribution', 'gameSystem', 'user.deletionCheck'],
  editScenario: [...SCENARIO_ENTRY, ...SCENARIO_PLACES],
  endMerge: [...SCENARIO_ENTRY, ...SCENARIO_PLACES, 'module.edit'],
  removeScenario: [...SCENARIO_PLACES, 'report', 'log.admin'],
  leaveScenario: [...SCENARIO_ENTRY, ...SCENARIO_LISTS, 'rate.list', 'collection', 'user.deletionCheck'],
  createPlay: ['play', ...PLAYED],
  answerSeat: ['play', ...PLAYED],
  // The play itself comes with the answer.
  changePlay: ['play.listByUser', 'play.stats', 'play.pending', 'play.character', 'play.myCharacters', ...PLAYED],
  failToChangePlay: ['play.detail'],
  inviteToSeat: ['play.detail'],
  changeCharacter: ['play'],
  changeCollection: ['collection'],
  deleteCollection: ['collection.list', 'collection.mine', 'collection.status'],
  createTopic: ['topic.list', 'module.detail'],
  changeTopic: ['topic'],
  deleteTopic: ['topic.list', 'module.detail'],
  reactToTopic: ['topic.detail'],
  comment: ['comment'],
  commentRate: ['comment', 'rate'],
  commentTopic: ['comment', 'topic'],
  commentCollection: ['comment', 'collection'],
  commentMod: ['comment', 'module'],
  changeStatus: STATUSES,
  pinStatus: ['user.pinnedStatuses'],
  mergeTags: ['tag', 'gameSystem.tags', 'module.detail', ...SCENARIO_LISTS, 'timeline.tag', 'log.admin'],
  follow: ['follow.followers', 'follow.followings', 'follow.isFollowing', 'user.publicProfile'],
  changeOwnRecord: ['user'],
  block: BLOCKABLE,
  unblock: [...BLOCKABLE, ...SCENARIO_LISTS],
  claimGift: ['gift', 'pendant'],
  readNotification: ['notification'],
  withdrawScenario: ['user.deletionCheck', 'module'],
  moderate: [...SCENARIO_PLACES, 'module', 'comment', 'report', 'log.admin'],
  saveChangelogDraft: ['changelog.drafts'],
  publishChangelog: ['changelog', 'feedback'],
  changeFeedback: ['feedback'],
} satisfies Record<string, readonly Query[]>;

export type Deed = keyof typeof STALE_AFTER;

/** To be called after a deed. Ends when all that is on screen has been read again. */
export function useRefreshAfter() {
  const queryClient = useQueryClient();
  return async (deed: Deed) => {
    await Promise.all(
      STALE_AFTER[deed].map((query) =>
        queryClient.invalidateQueries({ queryKey: [['v2', ...query.split('.')]] }),
      ),
    );
  };
}
