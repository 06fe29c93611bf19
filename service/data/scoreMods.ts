import type { Mod } from './mods';
import { scoreOf, type Rate, type Rates } from './rates';
import { wilsonScore, type Reactions } from './reactions';

type Mods = Map<string, Mod>;

/** The scenario that stands for this one since they were merged; itself, if it never was. */
export function survivorOf(mods: Mods, modId: string): string {
  const merge = mods.get(modId)?.merge;
  return merge?.isMerged ? survivorOf(mods, merge.targetId) : modId;
}

/**
 * Works the scores out anew, of all scenarios or of one: after any change of its reviews, their likes or its
 * merges.
 */
export function scoreMods(mods: Mods, rates: Rates, reactions: Reactions, onlyId?: string) {
  const wanted = onlyId === undefined ? undefined : survivorOf(mods, onlyId);
  const ofMods = new Map<string, Rate[]>();
  for (const rate of rates.values()) {
    const modId = survivorOf(mods, rate.modId);
    if (wanted !== undefined && modId !== wanted) continue;
    const reviews = ofMods.get(modId);
    if (reviews) reviews.push(rate);
    else ofMods.set(modId, [rate]);
  }
  for (const mod of wanted === undefined ? mods.values() : [mods.get(wanted)]) {
    if (mod) mod.score = scoreOf(ofMods.get(mod._id) ?? [], ({ _id }) => wilsonScore(reactions, _id));
  }
}
