interface Tagged {
  tags: string[];
  /** Stands in its field until it is added. */
  typedTag: string;
}

/** Whoever is done with a form means the tag that they have typed, added or not. */
export function withTypedTag<Fields extends Tagged>(fields: Fields): Fields {
  const { tags, typedTag } = fields;
  if (!typedTag) return fields;
  const tag = typedTag.trim();
  return { ...fields, tags: tag && !tags.includes(tag) ? [...tags, tag] : tags, typedTag: '' };
}
