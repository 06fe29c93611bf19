/*
 * Runs the seeders for reviews, topics, collections, comments, replays and reports, and returns
 * their results together. Order matters: comments need the ids, writers and dates of what they are
 * about, so the first three kinds come before them. The seeders share one store of reactions, and
 * each kind draws from a sample of its own domain.
 */
import type { Mod } from '../data/mods';
import { Relation } from '../data/Relation';
import { noReactions } from '../data/reactions';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { seedCollections } from './seedCollections';
import { seedComments } from './seedComments';
import { seedRates } from './seedRates';
import { seedReportQueue } from './seedReportQueue';
import { seedTopics } from './seedTopics';
import { seedReplays } from './seedReplays';

/** What members say about scenarios and to one another. */
export function seedConversations(
  sample: (domain: string) => Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
) {
  const reactions = noReactions();
  // Empty until seedCollections fills it with the fans of the public shelves.
  const favorites = new Relation();
  const rates = seedRates(sample('rate'), users, mods, reactions);
  const topics = seedTopics(sample('topic'), users, mods, reactions);
  const collections = seedCollections(sample('collection'), users, mods, favorites);

  // The first record of each kind is the one that everybody talks about.
  const talkedAbout = [
    ...[...rates.values()].map(({ _id, userId, createdAt, remark }, index) => {
      // After the first review, every seventh gets two threads if it has a remark; the rest get
      // none.
      const [threads, replies] = index === 0 ? [13, 24] : index % 7 === 0 && remark ? [2, 3] : [0, 0];
      return { targetName: 'Rate' as const, targetId: _id, writerId: userId, createdAt, threads, replies };
    }),
    ...[...topics.values()].map(({ _id, authorId, createdAt }, index) => {
      // The remainder spreads the threads unevenly: topic 1 gets 5, topic 2 gets 10, topic 3 gets
      // 3 and topic 12 none.
      const [threads, replies] = index === 0 ? [32, 14] : [(index * 5) % 12, 5];
      return { targetName: 'Topic' as const, targetId: _id, writerId: authorId, createdAt, threads, replies };
    }),
    ...[...collections.values()]
      .filter(({ accessLevel }) => accessLevel === 'public')
      .map(({ _id, userId, createdAt }, index) => ({
        targetName: 'Collection' as const,
        targetId: _id,
        writerId: userId,
        createdAt,
        threads: index === 0 ? 4 : index % 3,
        replies: 2,
      })),
  ];
  // Private collections were filtered out before they were numbered, so the first public one gets
  // the four threads.
  const comments = seedComments(sample('comment'), users, talkedAbout, reactions);

  return {
    reactions,
    rates,
    topics,
    collections,
    favorites,
    comments,
    replays: seedReplays(sample('replay'), mods),
    reportQueue: seedReportQueue(sample('report'), users, rates, mods, reactions),
  };
}
