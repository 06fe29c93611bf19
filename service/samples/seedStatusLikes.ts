/*
 * Lets local accounts that are not deleted and remote actors like posts. Boosts and direct
 * messages are left out.
 */
import { Relation } from '../data/Relation';
import type { RemoteActor } from '../data/remoteActors';
import type { Sample } from '../data/sample';
import type { Status } from '../data/statuses';
import type { User } from '../data/users';

export function seedStatusLikes(
  sample: Sample,
  users: Map<string, User>,
  actors: Map<string, RemoteActor>,
  statuses: Map<string, Status>,
) {
  const likes = new Relation();
  const accounts = [...users.values()]
    .filter(({ deletedAt }) => !deletedAt)
    .map(({ _id }) => _id)
    .concat([...actors.keys()]);
  const posts = [...statuses.values()].filter(
    ({ boostedId, visibility }) => !boostedId && visibility !== 'direct',
  );
  posts.forEach((status, index) => {
    // The first post gets up to 55 likes for a long list; about a third of the others get none.
    // Authors drawn for their own post are skipped below.
    const count = index === 0 ? 55 : sample.chance(0.3) ? 0 : sample.number(1, 15);
    for (const account of sample.some(accounts, count)) {
      if (account !== status.authorId) likes.add(account, status.id);
    }
  });
  return likes;
}
