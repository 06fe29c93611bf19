/*
 * Joins the named scenarios and the generated ones into one map by id, the named first.
 */
import { seedManyMods } from './manyMods';
import type { Mod } from './mods';
import { seedNamedMods } from './namedMods';
import type { Sample } from './sample';
import type { User } from './users';

/** Members of every language have played and reviewed some. */
const LEAST_UNNAMED = 20;

export function seedMods(sample: Sample, users: Map<string, User>, count: number): Map<string, Mod> {
  const named = seedNamedMods(sample, users);
  // Numbering goes on after the named ones. With 12 named, a count of 50 asks for 38 more, and a
  // count of 10 still for 20.
  const many = seedManyMods(sample, users, named.length + 1, Math.max(count - named.length, LEAST_UNNAMED));
  return new Map([...named, ...many].map((mod) => [mod._id, mod]));
}
