import { pictureUrl, sampleFileUrl, type PictureKind } from './pictureUrl';

/** What the sample data is made with: always the same choices and ids, dates counted back from now. */
export type Sample = ReturnType<typeof createSample>;

/** Each domain draws from a stream of its own, so that a change in one leaves the others' data as it was. */
export function createSample(domain: string, origin: string) {
  const random = seededRandom(hash(domain));
  const now = Date.now();
  const idStart = hash(domain).toString(16).padStart(8, '0');

  const number = (from: number, to: number) => from + Math.floor(random() * (to - from + 1));
  const pick = <Item>(list: readonly Item[]): Item => {
    const item = list[number(0, list.length - 1)];
    if (item === undefined) throw new Error(`nothing to pick from for ${domain}`);
    return item;
  };

  return {
    /** The id of the domain's n-th record. */
    id: (n: number) => idStart + n.toString(16).padStart(16, '0'),
    /** A whole number; both bounds can come. */
    number,
    chance: (probability: number) => random() < probability,
    pick,
    /** Up to `count` different items, in any order. */
    some<Item>(list: readonly Item[], count: number): Item[] {
      const rest = [...list];
      return Array.from({ length: Math.min(count, rest.length) }, () =>
        rest.splice(number(0, rest.length - 1), 1),
      ).flat();
    },
    daysAgo: (days: number) => new Date(now - days * 86_400_000),
    /** A drawn picture; the same name gives the same one. */
    picture: (kind: PictureKind, name: string | number) => pictureUrl(origin, kind, `${domain}-${name}`),
    /** A file to download. */
    file: (name: string) => sampleFileUrl(origin, name),
  };
}

function hash(text: string) {
  let value = 2166136261;
  for (const character of text) value = Math.imul(value ^ (character.codePointAt(0) ?? 0), 16777619);
  return value >>> 0;
}

/** Mulberry32. */
function seededRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
