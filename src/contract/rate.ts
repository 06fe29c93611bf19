/*
 * Defines the Zod schemas for reading, listing, writing and hiding reviews, with the types derived
 * from them. Input types use `z.input`, the shape a caller passes before defaults and transforms,
 * while result types use `z.infer`, the shape after parsing. `rateSchema` is the shared core of
 * the results: the detail, the paginated list and the list of other versions are all built from
 * it, so a change to it reaches all three. The write schemas share the score range and the play
 * facets, but differ in what may be left out.
 */
import { z } from 'zod';
import {
  coercedDate,
  idSchema,
  numericRangeFilter,
  paginatedOutput,
  paginationInput,
  sortDirection,
} from './common';
import {
  playDurationSchema,
  playModeSchema,
  RATE_TAG_MAX,
  rateDifficultySchema,
  rateTagSchema,
} from './rateTags';

/** The reviewer was 0 player, 1 game master, 2 spectator. */
export const rateViewSchema = z.literal([0, 1, 2]);
export type RateViewValue = z.infer<typeof rateViewSchema>;

/** 0 is a review with a score, 1 a bookmark of a scenario that the user wants to play. */
export const rateTypeSchema = z.literal([0, 1]);
export type RateTypeValue = z.infer<typeof rateTypeSchema>;

/**
 * Used for stored reviews, for the list filter and for both write inputs, so a new level is
 * accepted in all of them at once.
 */
export const rateAccessLevelSchema = z.enum(['public', 'private']);
export type RateAccessLevel = z.infer<typeof rateAccessLevelSchema>;

/** "richtext" is the legacy editor's document, kept in `richTextState`. */
export const rateRemarkTypeSchema = z.enum(['markdown', 'richtext']);
export type RateRemarkType = z.infer<typeof rateRemarkTypeSchema>;

/**
 * Each key is optional and several may be given together. The schema sets no precedence between
 * them, so code that reads it has to choose one.
 */
export const rateSortInput = z.object({
  rateAt: sortDirection.optional(),
  likeCount: sortDirection.optional(),
  rate: sortDirection.optional(),
  wilsonScore: sortDirection.optional(),
  createdAt: sortDirection.optional(),
  remarkLength: sortDirection.optional(),
  // One key with a dot in it, not a nested record.
  'declareCounts.happy': sortDirection.optional(),
});
export type RateSortInput = z.input<typeof rateSortInput>;

/**
 * Absent means "don't filter". Since 0 is a real value of `type` and `view`, and false one of
 * `isAnonymous`, test these fields against undefined and not for truthiness: `{ view: 0 }` asks
 * for players' reviews.
 */
export const rateFilterInput = z.object({
  type: rateTypeSchema.optional(),
  view: rateViewSchema.optional(),
  accessLevel: rateAccessLevelSchema.optional(),
  isAnonymous: z.boolean().optional(),
  rate: numericRangeFilter.optional(),
  remarkLength: numericRangeFilter.optional(),
});
export type RateFilterInput = z.input<typeof rateFilterInput>;

export const rateUserSchema = z.object({
  _id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
  pendantUrl: z.string(),
});
export type RateUser = z.infer<typeof rateUserSchema>;

/**
 * The part of a scenario that travels inside each review. `gameSystemId` must be present but may
 * be null, which `rateTagsFor` also takes and answers with the generic tags.
 */
export const rateModSchema = z.object({
  _id: z.string(),
  title: z.string(),
  coverUrl: z.string(),
  description: z.string(),
  rateAvg: z.number(),
  rateCount: z.number(),
  isMerged: z.boolean(),
  gameSystemId: z.string().nullable(),
});
export type RateMod = z.infer<typeof rateModSchema>;

/**
 * A whole review as it is returned. The facets `playDuration`, `playMode` and `difficulty` are
 * nullable but not optional, so an unanswered one must be sent as null. `declareCounts` and
 * `declareStatus` accept any string as a key, so a new kind of reaction needs no change here.
 * `rate` is a plain number, without the 0 to 10 check that the write inputs make.
 */
export const rateSchema = z.object({
  _id: z.string(),
  user: rateUserSchema,
  mod: rateModSchema,
  type: rateTypeSchema,
  rate: z.number(),
  view: rateViewSchema,
  remark: z.string(),
  remarkLength: z.number(),
  richTextState: z.array(z.unknown()),
  remarkType: rateRemarkTypeSchema,
  accessLevel: rateAccessLevelSchema,
  tags: z.array(rateTagSchema),
  playDuration: playDurationSchema.nullable(),
  playMode: playModeSchema.nullable(),
  difficulty: rateDifficultySchema.nullable(),
  rateAt: coercedDate,
  createdAt: coercedDate,
  likeCount: z.number(),
  commentCount: z.number(),
  spoilerCount: z.number(),
  isAnonymous: z.boolean(),
  isLiked: z.boolean(),
  disLiked: z.boolean(),
  declareCounts: z.record(z.string(), z.number()),
  declareStatus: z.record(z.string(), z.boolean()),
  canEdit: z.boolean(),
  /** The same author's other reviews that a merge of scenarios brought here. */
  otherVersionIds: z.array(z.string()),
  translatedRemark: z.string().nullable(),
});
export type Rate = z.infer<typeof rateSchema>;

/**
 * Adds the review criteria to the shared paging fields. `modKeyword` is trimmed before its length
 * is checked, so 100 characters with spaces around them still pass, and a keyword of blanks
 * arrives as an empty string.
 */
export const rateListInput = paginationInput.extend({
  modId: idSchema.optional(),
  userId: idSchema.optional(),
  modKeyword: z.string().trim().max(100).optional(),
  sort: rateSortInput.optional(),
  filter: rateFilterInput.optional(),
});
export type RateListInput = z.input<typeof rateListInput>;

export const rateDetailInput = z.object({ id: idSchema });
export type RateDetailInput = z.input<typeof rateDetailInput>;

export const reportSpoilerInput = z.object({ id: idSchema });
export type ReportSpoilerInput = z.input<typeof reportSpoilerInput>;

export const deleteRateInput = z.object({ id: idSchema });
export type DeleteRateInput = z.input<typeof deleteRateInput>;

export const rateOtherVersionsInput = z.object({ id: idSchema });
export type RateOtherVersionsInput = z.input<typeof rateOtherVersionsInput>;

/**
 * `log` is required, though an empty string passes; `message` may be left out altogether.
 */
export const hideRateInput = z.object({
  id: idSchema,
  log: z.string(),
  message: z.string().optional(),
});
export type HideRateInput = z.input<typeof hideRateInput>;

/**
 * Whole numbers from 0 to 10: 7 passes, 7.5 and 11 don't. 0 stands for no score, as in
 * `suggestRateTags`.
 */
const score = z.int().min(0).max(10);

/** Null clears a facet, absence keeps it. */
const playFacets = {
  tags: z.array(rateTagSchema).max(RATE_TAG_MAX).optional(),
  playDuration: playDurationSchema.nullish(),
  playMode: playModeSchema.nullish(),
  difficulty: rateDifficultySchema.nullish(),
};

/**
 * Only the scenario, `type` and `remarkType` are required. A `rate` left out becomes 0 during
 * parsing, which lets a bookmark be created without a score; the parsed value therefore has a
 * number even where `CreateRateInput` makes it optional.
 */
export const createRateInput = z.object({
  modId: idSchema,
  rate: score.default(0),
  type: rateTypeSchema,
  remarkType: rateRemarkTypeSchema,
  remark: z.string().optional(),
  /** The serialised document; a `Rate` carries it as a list of nodes. */
  richTextState: z.string().optional(),
  view: rateViewSchema.optional(),
  accessLevel: rateAccessLevelSchema.optional(),
  isAnonymous: z.boolean().optional(),
  /** Also publish the review on the timeline. */
  syncStatus: z.boolean().optional(),
  ...playFacets,
});
export type CreateRateInput = z.input<typeof createRateInput>;

/**
 * A partial change: everything but `id` may be left out. `rate` has no default here on purpose of
 * the merge: with `default(0)`, an edit of the remark alone would arrive with a score of 0. `tags`
 * doesn't accept null as the other facets do, so an empty list is how to send no tags. The
 * scenario can't be changed, as there is no `modId`.
 */
export const updateRateInput = z.object({
  id: idSchema,
  rate: score.optional(),
  type: rateTypeSchema.optional(),
  remark: z.string().optional(),
  remarkType: rateRemarkTypeSchema.optional(),
  richTextState: z.string().optional(),
  view: rateViewSchema.optional(),
  isAnonymous: z.boolean().optional(),
  accessLevel: rateAccessLevelSchema.optional(),
  syncStatus: z.boolean().optional(),
  ...playFacets,
});
export type UpdateRateInput = z.input<typeof updateRateInput>;

export const rateDetailOutput = rateSchema;
export type RateDetailOutput = z.infer<typeof rateDetailOutput>;

export const rateListOutput = paginatedOutput(rateSchema);
export type RateListOutput = z.infer<typeof rateListOutput>;

export const rateOtherVersionsOutput = z.array(rateSchema);
export type RateOtherVersionsOutput = z.infer<typeof rateOtherVersionsOutput>;

export const hideRateOutput = z.object({ ok: z.boolean() });
export type HideRateOutput = z.infer<typeof hideRateOutput>;

export const deleteRateOutput = z.object({ ok: z.boolean() });
export type DeleteRateOutput = z.infer<typeof deleteRateOutput>;

export const rateSitemapOutput = z.array(z.object({ id: z.string(), updatedAt: coercedDate }));
export type RateSitemapOutput = z.infer<typeof rateSitemapOutput>;
