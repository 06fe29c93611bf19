/** The longest post that X accepts. */
export const X_LIMIT = 280;

const LINK = /https?:\/\/\S+/g;
const LINK_LENGTH = 23;
/** Code points that count once, from and to; all others count twice. */
const NARROW = [
  [0, 0x10ff],
  [0x2000, 0x200d],
  [0x2010, 0x201f],
  [0x2032, 0x2037],
] as const;

/** The length of a text as X counts it. */
export function xWeightedLength(text: string) {
  const links = text.match(LINK)?.length ?? 0;
  const weights = [...text.replace(LINK, '')].map((character) => {
    const code = character.codePointAt(0)!;
    return NARROW.some(([from, to]) => code >= from && code <= to) ? 1 : 2;
  });
  return weights.reduce<number>((sum, weight) => sum + weight, links * LINK_LENGTH);
}
