import type { Db } from '../data/db';
import { markReviewed } from '../data/markPlayed';
import { isListed } from '../data/mods';
import { createRate } from '../data/rates';
import { react } from '../data/reactions';
import type { Sample } from '../data/sample';
import { scoreMods } from '../data/scoreMods';
import { speakersOf } from './sampleTexts';
import { sampleRate } from './seedRates';
import { sampleAccount, settledMembers } from './seedUsers';

const DAY = 86_400_000;

/** Beside The Lighthouse, a few older scenarios for the same system that nearly everybody has reviewed, and liked. */
export function addLovedMods(sample: Sample, db: Db) {
  const members = settledMembers(db.users);
  const reader = sampleAccount(db.users, 'reader');
  const loved = [...db.mods.values()].filter(
    (mod) =>
      isListed(mod) &&
      mod.gameSystemId === 'coc' &&
      mod.languages.includes('en') &&
      // The last word about them has been spoken, so that they don't turn up among what is new.
      mod.score.lastRateAt &&
      mod.score.lastRateAt.getTime() - mod.createdAt.getTime() > 90 * DAY,
  );
  let count = 0;
  for (const mod of loved.slice(1, 6)) {
    const lastAt = mod.score.lastRateAt!.getTime();
    const known = new Set([...db.rates.values()].flatMap(({ modId, userId }) => (modId === mod._id ? userId : [])));
    const writers = speakersOf(members, ...mod.languages).filter(
      (member) => member !== reader && !known.has(member._id),
    );
    for (const writer of writers) {
      const age = (lastAt - mod.createdAt.getTime()) * (sample.number(1, 95) / 100);
      const rate = createRate({
        ...sampleRate(sample, mod, writer, sample.number(7, 10)),
        _id: sample.id((count += 1)),
        userId: writer._id,
        modId: mod._id,
        createdAt: new Date(mod.createdAt.getTime() + age),
      });
      db.rates.set(rate._id, rate);
      markReviewed(db.playMarks, rate, rate.rateAt);
      for (const fan of sample.some(members, sample.number(0, 6))) {
        if (fan !== writer) react(db.reactions, fan._id, rate._id, 'like');
      }
    }
    scoreMods(db.mods, db.rates, db.reactions, mod._id);
  }
}
