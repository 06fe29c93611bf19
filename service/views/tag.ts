import type { TagData, TagListItem } from '@/contract/tag';
import type { Db } from '../data/db';
import { titleHashtag } from '../data/hashtags';
import { lastTaggedAt } from '../data/statuses';
import { modCountsByTag, topicCountsByTag } from '../data/tagCounts';
import type { Tag } from '../data/tags';

/** Rows for the given tags. Counting goes through all scenarios, so it is done once for all rows. */
export function tagListItems(db: Db, tags: readonly Tag[]): TagListItem[] {
  const [modCounts, topicCounts] = [modCountsByTag(db), topicCountsByTag(db)];
  return tags.map(({ id, name, coverUrl, description, isCategory, names }) => ({
    id,
    name,
    coverUrl,
    description,
    modCount: modCounts.get(name) ?? 0,
    topicCount: topicCounts.get(name) ?? 0,
    isCategory,
    names,
  }));
}

export function tagView(db: Db, tag: Tag): TagData {
  const { dimension, alias, createdAt, updatedAt } = tag;
  return {
    ...tagListItems(db, [tag])[0]!,
    lastStatusAt: lastTaggedAt(db.statuses, titleHashtag(tag.name)),
    parents: dimension ? [dimension] : [],
    children: [...db.tags.values()].flatMap((other) => (other.dimension === tag.name ? [other.name] : [])),
    alias,
    createdAt,
    updatedAt,
  };
}
