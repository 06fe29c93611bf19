import {
  actorLookupInput,
  actorProfileInput,
  actorProfileSchema,
  usernameCheckOutput,
  usernameInput,
  usernameUpdateOutput,
  type ActorProfile,
} from '@/contract/actor';
import type { Db } from '../data/db';
import { actorUri, type RemoteActor } from '../data/remoteActors';
import { handleOf, memberCalled, usernameObstacle } from '../data/usernames';
import type { User } from '../data/users';
import { refuse } from './refuse';
import { publicProcedure, router, userProcedure } from './trpc';

export const actorRouter = router({
  profile: publicProcedure
    .input(actorProfileInput)
    .output(actorProfileSchema.nullable())
    .query(({ ctx: { db }, input }) =>
      profileOf(db.remoteActors.get(input.actorId) ?? db.users.get(input.actorId)),
    ),

  lookup: publicProcedure
    .input(actorLookupInput)
    .output(actorProfileSchema.nullable())
    .query(({ ctx: { db }, input }) => {
      const [name = '', domain] = input.handle.replace(/^@/, '').toLowerCase().split('@');
      if (domain && domain !== new URL(db.origin).hostname) return profileOf(remoteActor(db, name, domain));
      return profileOf(memberCalled(db, name));
    }),

  checkUsername: userProcedure
    .input(usernameInput)
    .output(usernameCheckOutput)
    .query(({ ctx: { db, viewer }, input }) => {
      const obstacle = usernameObstacle(db, viewer, input.username);
      return { available: obstacle === null, ...obstacle };
    }),

  updateUsername: userProcedure
    .input(usernameInput)
    .output(usernameUpdateOutput)
    .mutation(({ ctx: { db, viewer }, input }) => {
      const obstacle = usernameObstacle(db, viewer, input.username);
      if (obstacle?.reason === 'cooldown') {
        refuse('TOO_MANY_REQUESTS', `You can change your username again in ${obstacle.daysRemaining} days.`);
      }
      if (obstacle) refuse('CONFLICT', 'This username is not available.');
      db.formerUsernames.set(handleOf(viewer).toLowerCase(), viewer._id);
      const newUsername = input.username.toLowerCase();
      viewer.username = newUsername;
      db.usernameChanges.set(viewer._id, new Date());
      return { newUsername };
    }),
});

const remoteActor = (db: Db, name: string, server: string) =>
  [...db.remoteActors.values()].find(({ username, domain }) => username === name && domain === server);

function profileOf(account: RemoteActor | User | undefined): ActorProfile | null {
  if (!account) return null;
  if ('_id' in account) {
    return account.deletedAt ? null : { kind: 'local', id: account._id, username: handleOf(account) };
  }
  return { kind: 'remote', ...account, uri: actorUri(account) };
}
