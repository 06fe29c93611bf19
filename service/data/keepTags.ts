import { newId } from './newId';
import { findTag, type Tag } from './tags';

/** The names under which tags stand, after looking up old ones and adding what is new. */
export function keepTags(tags: Map<string, Tag>, names: readonly string[]): string[] {
  const wanted = names.map((name) => name.trim()).filter(Boolean);
  return [...new Set(wanted.map((name) => findOrAddTag(tags, name).name))];
}

export function findOrAddTag(tags: Map<string, Tag>, name: string): Tag {
  const known = findTag(tags, name);
  if (known) return known;
  const now = new Date();
  const tag: Tag = {
    id: newId(),
    name,
    names: {},
    coverUrl: null,
    description: null,
    dimension: null,
    isCategory: false,
    alias: [],
    createdAt: now,
    updatedAt: now,
  };
  tags.set(name, tag);
  return tag;
}
