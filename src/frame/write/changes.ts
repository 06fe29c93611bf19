/** Plain records and lists, as forms and the service have them. */
export const isEqual = (one: unknown, other: unknown) => stringOf(one) === stringOf(other);

/**
 * Neither a blank at an end of a text, which phone keyboards leave and the service drops, makes a difference nor the order
 * in which the fields of a record were filled in.
 */
const stringOf = (value: unknown) =>
  JSON.stringify(value, (_, part: unknown) => {
    if (typeof part === 'string') return part.trim();
    const isRecord = typeof part === 'object' && part !== null && !Array.isArray(part);
    return isRecord ? Object.fromEntries(Object.entries(part).sort(([one], [other]) => (one < other ? -1 : 1))) : part;
  });

/**
 * The fields that somebody has changed since the form was opened. Only these are sent: others may have changed the rest
 * meanwhile, and what isn't named stays as it is. What a failed try has sent may have arrived, and goes out anew even if
 * it was changed back.
 */
export function changesOf<Fields extends object>(opened: Fields, now: Fields, tried: object = {}): Partial<Fields> {
  const changed = Object.entries(now).filter(
    ([field, value]) => field in tried || !isEqual(value, opened[field as keyof Fields]),
  );
  return Object.fromEntries(changed) as Partial<Fields>;
}

/**
 * What somebody did to a list since they opened it, done to the list as it is by now: removed, changed, moved and added.
 * The service takes whole lists only, and others write too. An item that both have changed comes out as `merge` says.
 */
export function changedList<Item>(
  opened: readonly Item[],
  now: readonly Item[],
  newest: readonly Item[],
  keyOf: (item: Item) => unknown = (item) => item,
  merge: (opened: Item, now: Item, newest: Item) => Item = (_opened, now) => now,
): Item[] {
  const [before, own, latest] = [byKey(opened, keyOf), byKey(now, keyOf), byKey(newest, keyOf)];
  const [beforeKeys, ownKeys] = [[...before.keys()], [...own.keys()]];
  const isTouched = (key: string) => own.has(key) && !isEqual(own.get(key), before.get(key));
  const ownOrder = ownKeys.filter((key) => latest.has(key));
  const wasMoved = !isEqual(
    beforeKeys.filter((key) => own.has(key) && latest.has(key)),
    ownOrder.filter((key) => before.has(key)),
  );

  /** In the place of what was removed for it, or before what follows it. */
  function placeOf(index: number) {
    const previous = ownKeys.slice(0, index).findLast((key) => before.has(key));
    const replaced = beforeKeys[previous === undefined ? 0 : beforeKeys.indexOf(previous) + 1];
    if (replaced !== undefined && !own.has(replaced) && latest.has(replaced)) return replaced;
    return ownKeys.slice(index).find((key) => latest.has(key));
  }

  // What was moved changes places among itself: the others stay where they are.
  const order = [...latest.keys()].map((key) => (wasMoved && own.has(key) ? ownOrder.shift()! : key));
  ownKeys.forEach((key, index) => {
    // What somebody else has removed stays only if it was changed here.
    if (latest.has(key) || !isTouched(key)) return;
    const place = placeOf(index);
    order.splice(place === undefined ? order.length : order.indexOf(place), 0, key);
  });
  const kept = order.filter((key) => own.has(key) || !before.has(key));
  return kept.map((key) => {
    const [opened, now, newest] = [before.get(key), own.get(key), latest.get(key)];
    if (!isTouched(key)) return newest!;
    return opened && newest ? merge(opened, now!, newest) : now!;
  });
}

/** What stands in a list several times is several things. */
function byKey<Item>(items: readonly Item[], keyOf: (item: Item) => unknown) {
  const keyed = new Map<string, Item>();
  const copies = new Map<string, number>();
  for (const item of items) {
    const key = stringOf(keyOf(item));
    const copy = copies.get(key) ?? 0;
    copies.set(key, copy + 1);
    keyed.set(`${copy} ${key}`, item);
  }
  return keyed;
}

/** What has been sent of a form, and what became of it on the record of that moment. */
export interface Sent<Fields> {
  now: Partial<Fields>;
  made: Fields;
}

/** How a field comes out that two people have changed. Without a way the later one holds. */
export type Merges<Fields> = {
  [Field in keyof Fields]?: (opened: Fields[Field], now: Fields[Field], newest: Fields[Field]) => Fields[Field];
};

/**
 * What somebody did to a record since they opened it, done to the record as it is by now. After a lost answer it may hold
 * what they have sent themselves: then they have changed what differs from that.
 */
export function changedRecord<Fields extends object>(
  opened: Fields,
  now: Partial<Fields>,
  newest: Fields,
  merges: Merges<Fields> = {},
  sent: readonly Sent<Fields>[] = [],
): Fields {
  const made = { ...newest };
  for (const field of Object.keys(now) as (keyof Fields)[]) {
    const [latest, own] = [newest[field], now[field] as Fields[typeof field]];
    const arrived = sent.findLast((one) => field in one.now && isEqual(one.made[field], latest));
    const before = isEqual(opened[field], latest) || !arrived ? opened[field] : (arrived.now[field] as typeof own);
    if (isEqual(own, before)) continue;
    const merge = merges[field];
    made[field] = merge && !isEqual(before, latest) ? merge(before, own, latest) : own;
  }
  return made;
}
