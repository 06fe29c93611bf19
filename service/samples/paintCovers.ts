import { isListed, type Mod } from '../data/mods';

const HUES = Array.from({ length: 12 }, (_, index) => index * 30);

/** The orders in which the app shows covers side by side. */
const ORDERS: ((mod: Mod) => number)[] = [
  ({ score }) => score.lastRateAt?.getTime() ?? 0,
  // Own works and entries have rows of their own.
  ({ createdAt, isForeign }) => createdAt.getTime() * (isForeign ? -1 : 1),
  ({ viewCount }) => viewCount,
];

/** Chooses the colours of the covers, so that neighbours never look alike. */
export function paintCovers(mods: Map<string, Mod>) {
  const covered = [...mods.values()].filter((mod) => isListed(mod) && mod.coverUrl);
  const neighbours = new Map(covered.map((mod) => [mod, new Set<Mod>()]));
  for (const order of ORDERS) {
    const row = covered.toSorted((a, b) => order(b) - order(a));
    row.forEach((mod, index) => {
      const next = row[index + 1];
      if (!next) return;
      neighbours.get(mod)!.add(next);
      neighbours.get(next)!.add(mod);
    });
  }
  const hues = new Map<Mod, number>();
  for (const mod of covered) {
    const taken = [...neighbours.get(mod)!].flatMap((other) => hues.get(other) ?? []);
    // The place in the list decides between equals, or all would begin with the same one. The first is a blue night.
    const free = HUES.map((hue) => (hue + (hues.size + 1) * 150) % 360);
    const hue = free.toSorted((a, b) => nearest(b, taken) - nearest(a, taken))[0]!;
    hues.set(mod, hue);
    mod.coverUrl = mod.coverUrl.replace(/\.svg$/, `~${hue}.svg`);
  }
}

const nearest = (hue: number, taken: number[]) =>
  Math.min(360, ...taken.map((other) => Math.min(Math.abs(hue - other), 360 - Math.abs(hue - other))));
