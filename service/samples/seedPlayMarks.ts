/*
 * Draws marks for the settled members out of the listed scenarios, then passes over the reviews,
 * so users, scenarios and rates must be ready before it runs.
 */
import { markReviewed } from '../data/markPlayed';
import { isListed, type Mod } from '../data/mods';
import { PlayMarks } from '../data/playMarks';
import type { Rates } from '../data/rates';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { settledMembers } from './seedUsers';

/**
 * Everybody but newcomers has marked some, among them what they have reviewed. Well-known scenarios get most
 * of the marks.
 */
export function seedPlayMarks(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  rates: Rates,
): PlayMarks {
  const playMarks = new PlayMarks();
  const byFame = [...mods.values()].filter(isListed).toSorted((a, b) => b.viewCount - a.viewCount);
  for (const { _id, username } of settledMembers(users)) {
    // With nothing listed the count is 0, so the loop never draws from an empty range.
    const count = Math.min(byFame.length, username === 'mira' ? 60 : sample.number(5, 45));
    for (let n = 0; n < count; n += 1) {
      // The smaller of two draws leans towards the most viewed: 40 and 7 give index 7.
      const mod = byFame[Math.min(sample.number(0, byFame.length - 1), sample.number(0, byFame.length - 1))]!;
      const at = sample.daysAgo(sample.number(0, 700) + n / count).toISOString();
      const isPlayed = sample.chance(0.55);
      playMarks.set(_id, mod._id, isPlayed ? { wantAt: null, playedAt: at } : { wantAt: at, playedAt: null });
    }
  }
  for (const rate of rates.values()) markReviewed(playMarks, rate, rate.rateAt);
  return playMarks;
}
