/*
 * Joins the named scenarios and the generated ones into one map by id, the named ones first.
 */
import type { Mod } from '../data/mods';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { seedManyMods } from './manyMods';
import { seedNamedMods } from './namedMods';

/** Members of every language have played and reviewed some. */
const LEAST_UNNAMED = 20;

export function seedMods(sample: Sample, users: Map<string, User>, count: number): Map<string, Mod> {
  const named = seedNamedMods(sample, users);
  // Numbering goes on after the named ones. Twenty is the least: a count of 30 with 12 named gives
  // 20 more, so 32 in all.
  const many = seedManyMods(sample, users, named.length + 1, Math.max(count - named.length, LEAST_UNNAMED));
  return new Map([...named, ...many].map((mod) => [mod._id, mod]));
}
