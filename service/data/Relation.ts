/** Who follows, likes, blocks or collects whom or what, readable from both ends; the newest comes last. */
export class Relation {
  private readonly targets = new Map<string, Set<string>>();
  private readonly sources = new Map<string, Set<string>>();

  /** False when it stood already, so that repeating a wish counts once. */
  add(source: string, target: string): boolean {
    if (this.has(source, target)) return false;
    entry(this.targets, source).add(target);
    entry(this.sources, target).add(source);
    return true;
  }

  remove(source: string, target: string): boolean {
    this.sources.get(target)?.delete(source);
    return this.targets.get(source)?.delete(target) ?? false;
  }

  has(source: string, target: string): boolean {
    return this.targets.get(source)?.has(target) ?? false;
  }

  /** What the source follows, likes … */
  of(source: string): ReadonlySet<string> {
    return this.targets.get(source) ?? NONE;
  }

  /** Who follows, likes … the target. */
  to(target: string): ReadonlySet<string> {
    return this.sources.get(target) ?? NONE;
  }
}

const NONE: ReadonlySet<string> = new Set();

function entry(map: Map<string, Set<string>>, key: string) {
  const known = map.get(key) ?? new Set<string>();
  map.set(key, known);
  return known;
}
