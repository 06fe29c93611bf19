import { isEqual, isStored } from './changes';

/** What has been sent of a form, and what became of it on the record of that moment. */
export interface Sent<Fields> {
  now: Partial<Fields>;
  merged: Fields;
}

/** How a field comes out that two people have changed. Without a way the later one holds. */
export type Merges<Fields> = {
  [Field in keyof Fields]?: (opened: Fields[Field], now: Fields[Field], newest: Fields[Field]) => Fields[Field];
};

/**
 * What somebody did to a record since they opened it, done to the record as it is by now. After a lost answer it may hold
 * what they have sent themselves: then they have changed what differs from that.
 */
export function mergedRecord<Fields extends object>(
  opened: Fields,
  now: Partial<Fields>,
  newest: Fields,
  merges: Merges<Fields> = {},
  sent: readonly Sent<Fields>[] = [],
): Fields {
  const merged = { ...newest };
  for (const field of Object.keys(now) as (keyof Fields)[]) {
    const [latest, own] = [newest[field], now[field] as Fields[typeof field]];
    const merge = merges[field] ?? ((_opened, mine) => mine);
    const tries = sent.filter((one) => field in one.now);
    const arrived =
      tries.findLast((one) => isStored(one.merged[field], latest)) ??
      // Others have written since: done again, it would change nothing.
      tries.findLast((one) => isStored(merge(opened[field], one.merged[field], latest), latest));
    const before = isEqual(opened[field], latest) || !arrived ? opened[field] : (arrived.now[field] as typeof own);
    if (isEqual(own, before)) continue;
    merged[field] = isEqual(before, latest) ? own : merge(before, own, latest);
  }
  return merged;
}
