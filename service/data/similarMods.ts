import type { Credit, Mod } from './mods';

/**
 * What readers of this one may like too: as many common tags as possible, then the same system. None for an
 * untagged one.
 */
export function similarMods(mods: readonly Mod[], { _id, tags, gameSystemId }: Mod): Mod[] {
  const likeness = (mod: Mod) => {
    const common = mod.tags.filter((tag) => tags.includes(tag)).length;
    return common > 0 ? common * 2 + Number(mod.gameSystemId === gameSystemId) : 0;
  };
  return mods
    .filter((mod) => mod._id !== _id)
    .map((mod) => ({ mod, likeness: likeness(mod) }))
    .filter((candidate) => candidate.likeness > 0)
    .sort((a, b) => b.likeness - a.likeness || b.mod.viewCount - a.mod.viewCount)
    .slice(0, 12)
    .map(({ mod }) => mod);
}

/** Other works by the same authors, the latest first. */
export function relatedMods(mods: readonly Mod[], { _id, credits }: Mod): Mod[] {
  const authors = new Set(authorNames(credits));
  return mods
    .filter((mod) => mod._id !== _id && authorNames(mod.credits).some((name) => authors.has(name)))
    .toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
    .slice(0, 12);
}

const authorNames = (credits: Credit[]) =>
  credits
    .filter(({ role }) => role === '$author')
    .map((credit) => ('userId' in credit ? credit.userId : credit.nickName));
