import type { Mod } from '../data/mods';
import { localTexts, type Reader } from './mod';

/** A scenario where something else is about it. */
export function modSummary(reader: Reader, mod: Mod) {
  const { _id, coverUrl, score } = mod;
  const { title, description } = localTexts(reader, mod);
  return {
    _id,
    title,
    description: description ?? '',
    coverUrl,
    rateAvg: score.rateAvg,
    rateCount: score.rateCount,
  };
}
