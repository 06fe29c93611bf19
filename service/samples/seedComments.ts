/*
 * Writes threads of comments under the targets it is given, and likes for them. For each thread an
 * opening comment comes first, then answers that pick an earlier comment of the same thread. Times
 * only move forward within a thread, because each answer is dated after the one written before it.
 * Comments go into the returned map, likes into the reactions passed in.
 */
import type { Comment, Comments } from '../data/comments';
import { react, type Reactions } from '../data/reactions';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageOf, sampleText, speakersOf } from './sampleTexts';
import { settledMembers } from './seedUsers';

/**
 * The writer must be among the users, as the language of the talk is taken from there; the
 * creation time is the earliest that a comment may have.
 */
interface Target {
  targetName: Comment['targetName'];
  targetId: string;
  writerId: string;
  createdAt: Date;
  /** How many people start a thread about it. */
  threads: number;
  /** How many answers the liveliest of them gets. */
  replies: number;
}

/**
 * People talk under reviews, topics and collections, and answer one another, mostly in the language that they
 * find there.
 */
export function seedComments(
  sample: Sample,
  users: Map<string, User>,
  targets: Target[],
  reactions: Reactions,
): Comments {
  const members = settledMembers(users);
  const comments: Comments = new Map();

  function add({ targetName, targetId, writerId }: Target, createdAt: Date, answered?: Comment): Comment {
    const writer = sample.pick(
      sample.chance(0.85) ? speakersOf(members, languageOf(users.get(writerId)!)) : members,
    );
    // Threads are one level deep. If B answers the opening comment A, B has A as parent and no
    // replyToId; if C then answers B, C has A as parent and B in replyToId.
    const comment: Comment = {
      id: sample.id(comments.size + 1),
      targetName,
      targetId,
      userId: writer._id,
      content: sampleText(
        sample,
        writer,
        answered || targetName !== 'Rate' || sample.chance(0.5) ? 'answer' : 'mixed',
        ...(targetName === 'Rate' && sample.chance(0.3) ? ['detail' as const] : []),
      ),
      parentId: answered ? (answered.parentId ?? answered.id) : null,
      replyToId: answered?.parentId ? answered.id : null,
      isDeleted: false,
      createdAt,
    };
    comments.set(comment.id, comment);
    for (const fan of sample.some(members, sample.number(0, sample.number(0, 8)))) {
      react(reactions, fan._id, comment.id, 'like');
    }
    return comment;
  }

  for (const target of targets) {
    for (let thread = 0; thread < target.threads; thread += 1) {
      const written = [add(target, later(sample, target.createdAt))];
      // The first thread gets the full number of answers, the others four at most.
      const replies = thread === 0 ? target.replies : sample.number(0, Math.min(4, target.replies));
      // The opening comment is in the list too, hence the <=: with 24 replies the loop ends at 25
      // comments.
      while (written.length <= replies) {
        const last = written.at(-1)!;
        const answered = sample.chance(0.4) ? last : sample.pick(written);
        written.push(add(target, later(sample, last.createdAt), answered));
      }
      // An opening comment is marked as deleted only when it has answers, and these stay and still
      // point to it.
      if (replies > 0 && sample.chance(0.05)) written[0]!.isDeleted = true;
    }
  }
  return comments;
}

/** Some time after that moment, and before now. */
const later = (sample: Sample, moment: Date) =>
  new Date(moment.getTime() + ((Date.now() - moment.getTime()) * sample.number(1, 40)) / 100);
