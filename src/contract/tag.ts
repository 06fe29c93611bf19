/*
 * Defines tags as the service sends them and the inputs that list, create, edit and merge them. A
 * full tag carries its relations, aliases and dates, while lists and recommendations use a shorter
 * row. Both share one schema for the translated names, so a language added there reaches the rows,
 * the details and the update input together.
 */
import { z } from 'zod';
import { coercedDate, idSchema, paginatedOutput, paginationInput } from './common';

/** A tag need not be named in every content language. */
export const tagNamesSchema = z.object({
  zh: z.string().optional(),
  en: z.string().optional(),
  ja: z.string().optional(),
  ko: z.string().optional(),
});
export type TagNames = z.infer<typeof tagNamesSchema>;

export const tagSchema = z.object({
  id: z.string(),
  name: z.string(),
  coverUrl: z.string().nullable(),
  description: z.string().nullable(),
  modCount: z.number(),
  topicCount: z.number(),
  lastStatusAt: coercedDate.nullable(),
  isCategory: z.boolean(),
  parents: z.array(z.string()),
  children: z.array(z.string()),
  alias: z.array(z.string()),
  names: tagNamesSchema,
  createdAt: coercedDate,
  updatedAt: coercedDate,
});
export type TagData = z.infer<typeof tagSchema>;

/**
 * Written out by hand instead of picked from `tagSchema`: a field added to the full tag does not
 * appear here by itself. Objects drop unknown keys when parsed, so it would vanish from rows
 * without an error.
 */
export const tagListItemSchema = z.object({
  id: z.string(),
  name: z.string(),
  coverUrl: z.string().nullable(),
  description: z.string().nullable(),
  modCount: z.number(),
  topicCount: z.number(),
  isCategory: z.boolean(),
  names: tagNamesSchema,
});
export type TagListItem = z.infer<typeof tagListItemSchema>;

export const tagListInput = paginationInput.extend({
  keyword: z.string().optional(),
  isCategory: z.boolean().optional(),
  parent: z.string().optional(),
});
export type TagListInput = z.input<typeof tagListInput>;

/** `id` also takes a tag's name; that is what links and chips have at hand. */
export const tagDetailInput = z.object({ id: idSchema });
export type TagDetailInput = z.input<typeof tagDetailInput>;

/**
 * Trimming comes before the length check, so a name of blanks becomes empty and is refused with
 * this message.
 */
export const tagCreateInput = z.object({ name: z.string().trim().min(1, '请填写标签名称') });
export type TagCreateInput = z.input<typeof tagCreateInput>;

/**
 * There is no id: the required `name` tells which tag is meant. The other fields have no defaults,
 * so what is left out stays absent after parsing.
 */
export const tagUpdateInput = z.object({
  name: z.string().min(1),
  coverUrl: z.string().optional(),
  description: z.string().optional(),
  children: z.array(z.string()).optional(),
  names: tagNamesSchema.optional(),
  isCategory: z.boolean().optional(),
});
export type TagUpdateInput = z.input<typeof tagUpdateInput>;

/** The sources go, the target stays. */
export const tagMergeInput = z.object({
  sources: z.array(z.string().min(1)).min(1).max(50),
  target: z.string().min(1).max(255),
});
export type TagMergeInput = z.input<typeof tagMergeInput>;

export const tagListOutput = paginatedOutput(tagListItemSchema);
export type TagListOutput = z.infer<typeof tagListOutput>;

/**
 * Null is a valid answer here, so readers must handle it before they touch a field.
 */
export const tagDetailOutput = tagSchema.nullable();
export type TagDetailOutput = z.infer<typeof tagDetailOutput>;

export const tagModRecommendOutput = z.array(tagListItemSchema);
export type TagModRecommendOutput = z.infer<typeof tagModRecommendOutput>;
