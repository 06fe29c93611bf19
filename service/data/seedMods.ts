import { seedManyMods } from './manyMods';
import type { Mod } from './mods';
import { seedNamedMods } from './namedMods';
import type { Sample } from './sample';
import type { User } from './users';

export function seedMods(sample: Sample, users: Map<string, User>, count: number): Map<string, Mod> {
  const named = seedNamedMods(sample, users);
  const many = seedManyMods(sample, users, named.length + 1, count - named.length);
  return new Map([...named, ...many].map((mod) => [mod._id, mod]));
}
