import type { StatusAttachment } from '@/contract/status';
import { actorUri, type RemoteActor } from '../data/remoteActors';
import type { Sample } from '../data/sample';
import { createStatus, localStatusUri, type Status } from '../data/statuses';
import type { User } from '../data/users';
import { writersOf } from './sampleTexts';
import { sampleAccount, settledMembers } from './seedUsers';

export type StatusSeeder = ReturnType<typeof createStatusSeeder>;

/** What the sample posts are made with: who writes, and how a post comes into being. */
export function createStatusSeeder(
  sample: Sample,
  origin: string,
  users: Map<string, User>,
  statuses = new Map<string, Status>(),
) {
  const members = settledMembers(users);
  const busiest = sampleAccount(users, 'editor');

  return {
    members,
    statuses,
    add(author: User | RemoteActor, daysAgo: number, given: Partial<Status>): Status {
      const id = sample.id(statuses.size + 1);
      const status = createStatus({
        id,
        authorId: 'id' in author ? author.id : author._id,
        uri:
          'id' in author ? `${actorUri(author)}/statuses/${statuses.size + 1}` : localStatusUri(origin, id),
        createdAt: sample.daysAgo(daysAgo),
        ...given,
      });
      statuses.set(id, status);
      return status;
    },
    image: (name: string, description = ''): StatusAttachment => ({
      type: 'Image',
      url: sample.picture('wide', name),
      mediaType: 'image/svg+xml',
      name: description,
      width: 1200,
      height: 600,
    }),
    /** Somebody who writes that language. One member writes enough to fill pages. */
    someone: (language: string): User =>
      language === 'zh' && sample.chance(0.6) ? busiest : sample.pick(writersOf(members, language)),
  };
}
