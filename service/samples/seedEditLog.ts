/*
 * Makes up the history of scenarios and tags, and the thanks that members gave for it. Each
 * scenario gets a creation, then its edits from oldest to newest, then a merge if it has one;
 * about half of the tags follow with one change of names. Edits are worked out backwards, from the
 * present value of a field to a poorer earlier one. Seeding the log also changes the scenarios,
 * whose last edit time is set to match. Thanks are drawn afterwards, from the finished log.
 */
import { EditLog, type LogEntry } from '../data/editLog';
import type { Mod } from '../data/mods';
import { Relation } from '../data/Relation';
import { isSuperuser } from '../data/rights';
import type { Sample } from '../data/sample';
import type { Tag } from '../data/tags';
import type { User } from '../data/users';
import { settledMembers } from './seedUsers';

/** Every entry has been made by somebody, and many have been improved since. */
export function seedEditLog(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  tags: Map<string, Tag>,
): EditLog {
  const administrators = [...users.values()].filter(isSuperuser).map(({ _id }) => _id);
  const entries: LogEntry[] = [];
  // Ids follow the order of adding, not of time, since the length is read before the push.
  const add = (entry: Omit<LogEntry, 'id'>) => entries.push({ ...entry, id: sample.id(entries.length + 1) });

  for (const mod of mods.values()) {
    const target = { targetName: 'Mod', targetId: mod._id } as const;
    const creation = { ...target, action: 'create', changedKeys: null, before: null, after: null } as const;
    add({ ...creation, operatorId: mod.editorIds[0] ?? null, createdAt: mod.createdAt });
    // The first editor made the entry, so edits start with the second. With three editors, edits 0
    // and 1 go to the second and third, and edit 2 to a random pick.
    sampleEdits(sample, mod).forEach(({ at, ...edit }, index) => {
      // Once all editors had their turn, some improvements come from administrators or the service itself.
      const operatorId =
        mod.editorIds[index + 1] ?? sample.pick([mod.editorIds[0]!, ...administrators, null]);
      add({ ...target, action: 'update', ...edit, operatorId, createdAt: at });
      // The edits come oldest first, so the latest time is what remains. A scenario without edits
      // keeps the time it had.
      mod.lastEditAt = at;
    });
    if (mod.merge) add(mergeEntry(mod, mod.merge, sample));
  }
  for (const { name, names } of tags.values()) {
    if (!sample.chance(0.5)) continue;
    // Before the change the tag had just its Chinese name, which is also its key.
    const change = { changedKeys: ['names'], before: { names: { zh: name } }, after: { names } };
    const createdAt = sample.daysAgo(sample.number(0, 90) + 0.4);
    add({
      targetName: 'Tag',
      targetId: name,
      action: 'update',
      ...change,
      operatorId: sample.pick(sample.pick([...mods.values()]).editorIds),
      createdAt,
    });
  }
  return new EditLog(entries);
}

export function seedThanks(sample: Sample, users: Map<string, User>, { entries }: EditLog): Relation {
  const thanks = new Relation();
  const ids = settledMembers(users).map(({ _id }) => _id);
  for (const { id, operatorId, targetName } of entries) {
    // Changes to tags and acts without an operator get no thanks.
    if (targetName !== 'Mod' || !operatorId || !sample.chance(0.3)) continue;
    // Operators are taken out after the draw, so an entry may end up with fewer thanks than drawn,
    // or none.
    const thankful = sample.some(ids, sample.number(1, 6)).filter((userId) => userId !== operatorId);
    for (const userId of thankful) thanks.add(userId, id);
  }
  return thanks;
}

/**
 * A merge that is done is logged 47 days back, one still pending 2.5 days back.
 */
function mergeEntry(mod: Mod, merge: NonNullable<Mod['merge']>, sample: Sample): Omit<LogEntry, 'id'> {
  return {
    targetName: 'Mod',
    targetId: mod._id,
    action: 'merge',
    changedKeys: ['mergeTargetId', 'mergedAt'],
    before: null,
    after: { mergeTargetId: merge.targetId, mergedAt: merge.mergedAt.toISOString() },
    operatorId: mod.editorIds[0] ?? null,
    createdAt: sample.daysAgo(merge.isMerged ? 47 : 2.5),
  };
}

/** At least one by everybody who looks after the entry, each of another field, up to what it is now. */
function sampleEdits(sample: Sample, mod: Mod) {
  const age = Date.now() - mod.createdAt.getTime();
  // Without a description there are no edits. With three editors there are two to four, if enough
  // fields differ.
  const count = mod.description ? mod.editorIds.length - 1 + sample.pick([0, 0, 1, 1, 2]) : 0;
  // Compared as JSON, because arrays with equal contents are still different objects. A scenario
  // without tags, for example, gets no edit that turns an empty list into an empty list.
  const hasChanged = (field: EditedField) =>
    JSON.stringify(EARLIER[field](mod)) !== JSON.stringify(mod[field]);
  const fields = sample.some((Object.keys(EARLIER) as EditedField[]).filter(hasChanged), count);
  // Times lie between 1 and 99 percent of the entry's age, so no edit comes before the creation or
  // after now. Sorting them lets the fields take them in order.
  const times = fields
    .map(() => mod.createdAt.getTime() + age * (sample.number(1, 99) / 100))
    .sort((a, b) => a - b);
  return fields.map((field, index) => ({
    changedKeys: [field],
    before: { [field]: EARLIER[field](mod) },
    after: { [field]: mod[field] },
    at: new Date(times[index]!),
  }));
}

type EditedField = keyof typeof EARLIER;

/** What a field may have held before somebody improved it. */
const EARLIER = {
  // The first third, rounded up: 10 characters leave 4.
  description: ({ description }: Mod) => description?.slice(0, Math.ceil(description.length / 3)) ?? null,
  // Half of the tags, rounded down: five leave two, and a single tag leaves none.
  tags: ({ tags }: Mod) => tags.slice(0, Math.floor(tags.length / 2)),
  title: ({ title }: Mod) => `${title} (draft)`,
  playerNumber: ({ playerNumber: [least] }: Mod) => [least, null],
  alias: () => null,
  languages: () => [],
} satisfies Partial<Record<keyof Mod, (mod: Mod) => unknown>>;
