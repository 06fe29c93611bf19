/*
 * Defines discussion topics: the full record, the shorter row for lists, and the inputs that list,
 * search, write and delete them. Reading one topic, creating and updating all answer with the same
 * full record, so a screen can put the answer of a write in place of what it had. Lists and
 * searches answer with rows that carry an excerpt instead of the content. Creating and updating
 * share the rules for title and content, so a text accepted by one is accepted by the other.
 */
import { z } from 'zod';
import { coercedDate, idSchema, paginatedOutput, paginationInput, sortDirection } from './common';
import { modSummarySchema } from './mod';

/**
 * Has the same three names as the fields of `topicSortInput`. Keep them in step: a key missing
 * there is dropped by parsing without an error, and the list would come back without that order.
 */
export const topicSortKey = z.enum(['likeCount', 'commentCount', 'createdAt']);
export type TopicSortKey = z.infer<typeof topicSortKey>;

export const topicSortInput = z.object({
  likeCount: sortDirection.optional(),
  commentCount: sortDirection.optional(),
  createdAt: sortDirection.optional(),
});
export type TopicSortInput = z.input<typeof topicSortInput>;

export const topicAuthorSchema = z.object({
  _id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
});
export type TopicAuthor = z.infer<typeof topicAuthorSchema>;

/**
 * Counts and flags such as `isLiked` and `canEdit` sit in one record, so it is made for a
 * particular viewer and does not hold for another.
 */
export const topicDtoSchema = z.object({
  _id: z.string(),
  title: z.string(),
  content: z.string(),
  contentType: z.string(),
  isSpoiler: z.boolean(),
  isNSFW: z.boolean(),
  isHighlight: z.boolean(),
  readCount: z.number(),
  commentCount: z.number(),
  likeCount: z.number(),
  declareCounts: z.record(z.string(), z.number()),
  isLiked: z.boolean(),
  disLiked: z.boolean(),
  canEdit: z.boolean(),
  createdAt: coercedDate,
  lastCommentedAt: coercedDate.nullable(),
  author: topicAuthorSchema,
  relatedMods: z.array(modSummarySchema),
  mod: modSummarySchema.nullable(),
});
export type TopicDto = z.infer<typeof topicDtoSchema>;

/** The service cuts excerpts to this length. */
export const TOPIC_EXCERPT_LENGTH = 300;

/**
 * `extend` replaces a field of the same name, and `relatedMods` is declared here without
 * descriptions. `content` and `contentType` are not picked, so a row cannot stand in for the full
 * topic, for example to fill an editor.
 */
export const topicListItemSchema = topicDtoSchema
  .pick({
    _id: true,
    title: true,
    isSpoiler: true,
    isNSFW: true,
    isHighlight: true,
    readCount: true,
    commentCount: true,
    likeCount: true,
    createdAt: true,
    lastCommentedAt: true,
    author: true,
  })
  .extend({
    excerpt: z.string(),
    relatedMods: z.array(modSummarySchema.omit({ description: true })),
  });
export type TopicListItem = z.infer<typeof topicListItemSchema>;

export const topicListFilterInput = z.object({ author: idSchema.optional() });
export type TopicListFilterInput = z.input<typeof topicListFilterInput>;

export const topicListInput = paginationInput.extend({
  userId: idSchema.optional(),
  modId: idSchema.optional(),
  sort: topicSortInput.optional(),
  filter: topicListFilterInput.optional(),
});
export type TopicListInput = z.input<typeof topicListInput>;

/**
 * Needs at least one character, unlike the search for users, where a missing keyword becomes the
 * empty text.
 */
export const topicSearchInput = paginationInput.extend({ keyword: z.string().min(1) });
export type TopicSearchInput = z.input<typeof topicSearchInput>;

export const topicDetailInput = z.object({ id: idSchema });
export type TopicDetailInput = z.input<typeof topicDetailInput>;

export const deleteTopicInput = z.object({ id: idSchema });
export type DeleteTopicInput = z.input<typeof deleteTopicInput>;

/**
 * The message belongs to the empty text. A title that is missing altogether fails earlier, as a
 * wrong type, with another message. Blanks are not trimmed, so they count towards both bounds.
 */
const title = z.string().min(1, '标题不能为空').max(500);
const content = z.string().min(1, '内容不能为空');

export const createTopicInput = z.object({
  title,
  content,
  modId: idSchema.optional(),
  contentType: z.string().max(50).optional(),
  isSpoiler: z.boolean().optional(),
  isNSFW: z.boolean().optional(),
});
export type CreateTopicInput = z.input<typeof createTopicInput>;

/**
 * `optional` lets a field be absent, not empty: no title leaves it out of the result, while "" is
 * still refused. `modId` and `contentType` are not part of an update; if sent, they are dropped in
 * parsing.
 */
export const updateTopicInput = z.object({
  id: idSchema,
  title: title.optional(),
  content: content.optional(),
  isSpoiler: z.boolean().optional(),
  isNSFW: z.boolean().optional(),
});
export type UpdateTopicInput = z.input<typeof updateTopicInput>;

export const topicListOutput = paginatedOutput(topicListItemSchema);
export type TopicListOutput = z.infer<typeof topicListOutput>;

export const topicSearchOutput = paginatedOutput(topicListItemSchema);
export type TopicSearchOutput = z.infer<typeof topicSearchOutput>;

export const topicDetailOutput = topicDtoSchema;
export type TopicDetailOutput = z.infer<typeof topicDetailOutput>;

export const createTopicOutput = topicDtoSchema;
export type CreateTopicOutput = z.infer<typeof createTopicOutput>;

export const updateTopicOutput = topicDtoSchema;
export type UpdateTopicOutput = z.infer<typeof updateTopicOutput>;

export const deleteTopicOutput = z.object({ ok: z.boolean() });
export type DeleteTopicOutput = z.infer<typeof deleteTopicOutput>;
