import { writeAdminLog } from './adminLog';
import type { Db } from './db';
import { findOrAddTag } from './keepTags';
import type { Tag } from './tags';
import type { User } from './users';

/** Whatever carries one of the sources carries the target from now on, and the sources' names lead there. */
export function mergeTags(db: Db, sources: readonly string[], targetName: string, operator: User): Tag {
  const target = findOrAddTag(db.tags, targetName);
  const gone = sources.flatMap((name) => db.tags.get(name) ?? []).filter((tag) => tag !== target);
  const goneNames = new Set(gone.map(({ name }) => name));
  const before = { alias: [...target.alias] };

  for (const mod of db.mods.values()) mod.tags = renamed(mod.tags, goneNames, target.name);
  for (const tag of db.tags.values()) {
    if (tag.dimension && goneNames.has(tag.dimension)) tag.dimension = tag === target ? null : target.name;
  }
  for (const { name, alias } of gone) {
    db.tags.delete(name);
    target.alias.push(name, ...alias);
  }
  target.updatedAt = new Date();

  db.editLog.write({
    targetName: 'Tag',
    targetId: target.name,
    action: 'merge',
    changedKeys: ['alias'],
    before,
    after: { alias: [...target.alias] },
    operatorId: operator._id,
  });
  const log = `Merged ${[...goneNames].map((name) => `“${name}”`).join(', ')} into the tag “${target.name}”`;
  writeAdminLog(db.adminLogs, operator, { type: 'merge-tag', log });
  return target;
}

const renamed = (names: string[], gone: ReadonlySet<string>, target: string) =>
  names.some((name) => gone.has(name))
    ? [...new Set(names.map((name) => (gone.has(name) ? target : name)))]
    : names;
