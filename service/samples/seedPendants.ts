/*
 * Makes a fixed set of pendants keyed by id, then gives the same three to each user who has a
 * username; a user without one gets no entry.
 */
import type { Pendant } from '@/contract/pendant';
import { Relation } from '../data/Relation';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';

const NAMES = ['Lantern light', '朔夜', '潮の輪', 'Ivy', '骰子王冠', 'First winter'] as const;

export function seedPendants(sample: Sample): Map<string, Pendant> {
  const pendants = NAMES.map((name, index) => ({
    id: sample.id(index + 1),
    name,
    url: sample.picture('pendant', index + 1),
  }));
  return new Map(pendants.map((pendant) => [pendant.id, pendant]));
}

/** Who owns which; newcomers begin without any. */
export function seedOwnedPendants(users: Map<string, User>, pendants: Map<string, Pendant>): Relation {
  const owned = new Relation();
  // Map keys come in insertion order, so this takes the first three of NAMES.
  const given = [...pendants.keys()].slice(0, 3);
  for (const user of users.values()) {
    if (user.username) for (const id of given) owned.add(user._id, id);
  }
  return owned;
}
