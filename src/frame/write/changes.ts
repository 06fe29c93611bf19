/** Plain records and lists, as forms and the service have them. */
export const isEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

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
 * The service takes whole lists only, and others write too.
 */
export function changedList<Item>(
  opened: readonly Item[],
  now: readonly Item[],
  newest: readonly Item[],
  keyOf: (item: Item) => unknown = (item) => item,
): Item[] {
  const byKey = (items: readonly Item[]) => new Map(items.map((item) => [JSON.stringify(keyOf(item)), item]));
  const [before, own, latest] = [byKey(opened), byKey(now), byKey(newest)];
  const isTouched = (key: string) => own.has(key) && !isEqual(own.get(key), before.get(key));
  const inOrder = (items: Map<string, Item>) => [...items.keys()].filter((key) => own.has(key) && latest.has(key));
  const ownOrder = inOrder(own);
  const wasMoved = !isEqual(inOrder(before), ownOrder.filter((key) => before.has(key)));

  const kept = [...latest.keys()].filter((key) => own.has(key) || !before.has(key));
  // What was moved changes places among itself: the others stay where they are.
  const order = kept.map((key) => (wasMoved && own.has(key) ? ownOrder.shift()! : key));
  // What was added, or changed while somebody else removed it, stands before what follows it.
  [...own.keys()].reverse().forEach((key, index, reversed) => {
    if (latest.has(key) || !isTouched(key)) return;
    const next = reversed.slice(0, index).findLast((other) => order.includes(other));
    order.splice(next === undefined ? order.length : order.indexOf(next), 0, key);
  });
  return order.map((key) => (isTouched(key) ? own : latest).get(key)!);
}

/** The same for a text, paragraph by paragraph. */
export function changedText(opened: string, now: string, newest: string) {
  const paragraphs = (text: string) => (text ? text.split(/\n{2,}/) : []);
  return changedList(paragraphs(opened), paragraphs(now), paragraphs(newest)).join('\n\n');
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
