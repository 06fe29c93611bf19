/*
 * Describes scenario records as they are read, building small pieces (authors, files, handouts,
 * tag names) up into a list row, a short reference and a full detail, from which the editing form
 * is derived. Parsing also fills gaps: a field with a default may be absent from the input and is
 * still present in the result. The exported types are inferred from that result, so defaulted
 * fields are not optional in them. The handout and link schemas also serve the inputs that save a
 * scenario, so tightening one changes both what can be read and what can be saved.
 */
import { z } from 'zod';
import { coercedDate } from './common';
import { gameSystemRefSchema } from './gameSystem';
import { modLicenseSchema } from './license';
import { SCENARIO_LIMITS } from './limitRules';
import { tagNamesSchema } from './tag';

/**
 * The literal `isForeign` lets a discriminated union pick the branch, so it has to stay a literal
 * in both author shapes. This shape has no `_id`, and `z.object` drops unknown keys, so an `_id`
 * sent with a foreign author is gone after parsing. Code must narrow on `isForeign` before it
 * reads `_id`.
 */
const foreignAuthor = z.object({ isForeign: z.literal(true), nickName: z.string(), avatarUrl: z.string() });
const memberAuthor = z.object({
  isForeign: z.literal(false),
  _id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
});

/** Whoever wrote a work published elsewhere need not have an account here. */
export const authorSchema = z.discriminatedUnion('isForeign', [foreignAuthor, memberAuthor]);
export type Author = z.infer<typeof authorSchema>;

/** A role that begins with "$" is a key of a catalogue text; any other is a name that somebody typed. */
const credit = { role: z.string() };
/**
 * The role is added to each branch because a union itself cannot be extended. Both branches keep
 * their literal `isForeign`, so narrowing works here just as it does for `authorSchema`.
 */
export const modAuthorSchema = z.discriminatedUnion('isForeign', [
  foreignAuthor.extend(credit),
  memberAuthor.extend(credit),
]);
export type ModAuthor = z.infer<typeof modAuthorSchema>;

/**
 * A default stands in for undefined only. A contributor without `nickName` comes out with '',
 * while one whose `nickName` is null keeps the null, so code that shows the name still has to
 * handle null.
 */
export const contributorSchema = z.object({
  _id: z.string(),
  nickName: z.string().nullable().default(''),
  avatarUrl: z.string().nullable().default(''),
});
export type Contributor = z.infer<typeof contributorSchema>;

/**
 * `size` and `type` may be null and stay null, while an absent `size` becomes 0. `clickCount` may
 * be absent too, but null fails there, so it can be used as a number without a check.
 */
export const modFileSchema = z.object({
  name: z.string(),
  size: z.number().nullable().default(0),
  url: z.string(),
  type: z.string().nullable().default(''),
  clickCount: z.number().default(0),
});
export type ModFile = z.infer<typeof modFileSchema>;

export const relatedLinkSchema = z.object({ name: z.string(), url: z.string() });
export type RelatedLink = z.infer<typeof relatedLinkSchema>;

/** Play records refer to a handout by its `key`, so a key outlives changes of the name. */
export const modHandoutSchema = z.object({
  key: z.string().trim().min(1).max(32),
  name: z.string().trim().min(1).max(SCENARIO_LIMITS.handoutName),
  description: z.string().trim().max(SCENARIO_LIMITS.handoutDescription).optional(),
  secret: z.boolean().optional(),
});
export type ModHandout = z.infer<typeof modHandoutSchema>;

export const modTagDimensionSchema = z.object({
  name: z.string(),
  names: tagNamesSchema,
  tags: z.array(z.string()),
});
export type ModTagDimension = z.infer<typeof modTagDimensionSchema>;

/** While `isMerged` is false the merge is pending, and `mergedAt` is when it will take effect. */
export const modMergeSchema = z.object({
  targetId: z.string(),
  targetTitle: z.string(),
  mergedAt: coercedDate,
  isMerged: z.boolean(),
});
export type ModMerge = z.infer<typeof modMergeSchema>;

/** Least and most players; null where the bound is open. */
const playerNumber = z.tuple([z.number().nullable(), z.number().nullable()]);

/**
 * Shared by the list row and the detail. A record without this map parses to {}, so looking up a
 * tag is possible without checking the map first, but the lookup may still find nothing.
 */
const tagNamesByTag = z.record(z.string(), tagNamesSchema).default({});

/** The row of every scenario list. */
export const modListItemSchema = z.object({
  _id: z.string(),
  title: z.string(),
  originTitle: z.string().nullable(),
  coverUrl: z.string(),
  tags: z.array(z.string()),
  tagNames: tagNamesByTag,
  rateAvg: z.number(),
  rateCount: z.number(),
  moduleRule: z.string(),
  gameSystem: gameSystemRefSchema,
  languages: z.array(z.string()),
  playerNumber,
  isForeign: z.boolean(),
  author: z.object({
    _id: z.string().optional(),
    isForeign: z.boolean(),
    nickName: z.string(),
    avatarUrl: z.string(),
  }),
  authors: z.array(modAuthorSchema),
  canEdit: z.boolean().optional(),
});
export type ModListItem = z.infer<typeof modListItemSchema>;

/** A short reference, as topics and collections carry it. */
export const modSummarySchema = z.object({
  _id: z.string(),
  title: z.string(),
  description: z.string().nullable(),
  coverUrl: z.string().nullable(),
  rateAvg: z.number(),
  rateCount: z.number(),
});
export type ModSummary = z.infer<typeof modSummarySchema>;

/**
 * Each star level is filled on its own: { 5: 3 } parses to 0 for levels 1 to 4 and 3 for level 5.
 * The surrounding `rateInfo` has no default, so leaving out the whole object fails.
 */
const starCount = z.number().default(0);

/**
 * Absent and null are different here. A list with a default may be missing, so no `tags` gives [],
 * but `tags: null` fails. A nullable text such as `alias` is the other way round: null passes, yet
 * the key must be present. `authors` has neither, so a detail without it is refused.
 */
export const modDetailSchema = z.object({
  _id: z.string(),
  title: z.string(),
  originTitle: z.string().nullable(),
  alias: z.string().nullable(),
  description: z.string().nullable(),
  coverUrl: z.string().nullable(),
  origin: z.string().nullable(),
  originUrl: z.string().nullable(),
  releaseDate: coercedDate.nullable(),
  lastEditAt: coercedDate.nullable(),
  imageUrls: z.array(z.string()).default([]),
  languages: z.array(z.string()).default([]),
  handouts: z.array(modHandoutSchema).default([]),
  tags: z.array(z.string()).default([]),
  tagNames: tagNamesByTag,
  tagDimensions: z.array(modTagDimensionSchema).default([]),
  relatedLinks: z.array(relatedLinkSchema).default([]),
  modFiles: z.array(modFileSchema).default([]),
  contributors: z.array(contributorSchema).default([]),
  playerNumber,
  boothAliaseId: z.number().nullable(),
  cnmodsAliaseId: z.number().nullable(),
  moduleRule: z.string(),
  gameSystem: gameSystemRefSchema,
  moduleDownloadUrl: z.string().nullable().optional(),
  author: authorSchema,
  authors: z.array(modAuthorSchema),
  isForeign: z.boolean(),
  isNSFW: z.boolean().optional(),
  canEdit: z.boolean(),
  canDownload: z.boolean(),
  license: modLicenseSchema,
  merge: modMergeSchema.nullable(),
  rateAvg: z.number().default(0),
  // Only these reviews count towards the score.
  validRateCount: z.number().default(0),
  rateCount: z.number().default(0),
  markCount: z.number().default(0),
  playedCount: z.number().default(0),
  replayCount: z.number().optional(),
  topicCount: z.number().default(0),
  /** Reviews at each number of stars. */
  rateInfo: z.object({ 1: starCount, 2: starCount, 3: starCount, 4: starCount, 5: starCount }),
});
export type ModDetail = z.infer<typeof modDetailSchema>;

export const modLocalizationEntrySchema = z.object({
  fieldName: z.string(),
  language: z.string(),
  text: z.string(),
});
export type ModLocalizationEntry = z.infer<typeof modLocalizationEntrySchema>;

/**
 * Derived from the detail, so a field added there appears here too unless it is omitted. Each
 * localization is one flat entry per field and language, whereas the save input nests the fields
 * under their language; code that turns this record into an input has to regroup them.
 */
export const modForEditSchema = modDetailSchema
  .omit({ tagDimensions: true })
  .extend({ localizations: z.array(modLocalizationEntrySchema) });
export type ModForEdit = z.infer<typeof modForEditSchema>;
