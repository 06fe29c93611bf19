import { seedMods } from './mods';
import { seedNotifications } from './notifications';
import { createSample } from './sample';
import { seedFollows, seedUsers } from './users';

/** Everything the service knows. Each domain seeds its own part, from a stream of its own. */
export function seed({ origin, scenarios }: { origin: string; scenarios: number }) {
  const sample = (domain: string) => createSample(domain, origin);

  const users = seedUsers(sample('user'));
  const follows = seedFollows(sample('follow'), users);
  const mods = seedMods(sample('mod'), users, scenarios);
  const notifications = seedNotifications(sample('notification'), users, follows);

  return { users, follows, mods, notifications };
}

export type Db = ReturnType<typeof seed>;
