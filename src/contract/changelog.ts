/*
 * Checks the notes on changes that are written as drafts and read back as drafts or published
 * entries. The item schema for writing is extended for reading, so an item that is read passes the
 * same rules on languages, numbers and image as one that is saved.
 */
import { z } from 'zod';
import { coercedDate, paginatedOutput, paginationInput } from './common';
import { CHANGELOG_LIMITS } from './limitRules';
import { httpsUrl } from './webUrlSchema';

/**
 * Trimming runs before the length checks, so three spaces become an empty text and fail `min(1)`,
 * and the maximum counts the trimmed text.
 */
const itemText = z.string().trim().min(1).max(CHANGELOG_LIMITS.text);

export const changelogItemInputSchema = z.object({
  kind: z.enum(['feat', 'fix']),
  text: z.object({ zh: itemText, en: itemText, ja: itemText, ko: itemText }),
  prNumber: z.int().positive(),
  /** The feedback that asked for the change. */
  feedbackIssue: z.int().positive().optional(),
  image: z.object({ url: httpsUrl, width: z.int().positive(), height: z.int().positive() }).optional(),
});
export type ChangelogItemInput = z.input<typeof changelogItemInputSchema>;

/**
 * The list needs at least one item, so a save cannot empty a draft.
 */
export const saveChangelogDraftInput = z.object({
  /** The draft to overwrite; a new one without it. */
  id: z.string().optional(),
  items: z.array(changelogItemInputSchema).min(1).max(CHANGELOG_LIMITS.items),
});
export type SaveChangelogDraftInput = z.input<typeof saveChangelogDraftInput>;

export const changelogListInput = paginationInput;
export type ChangelogListInput = z.input<typeof changelogListInput>;

/**
 * Items that are read are held to the current limits as well: lower `CHANGELOG_LIMITS.text`, and a
 * longer old text no longer parses.
 */
export const changelogItemSchema = changelogItemInputSchema.extend({
  /** Whose feedback led to the change. */
  reporter: z.object({ id: z.string(), nickName: z.string(), avatarUrl: z.string() }).nullable(),
});
export type ChangelogItem = z.infer<typeof changelogItemSchema>;

export const changelogSchema = z.object({
  id: z.string(),
  state: z.enum(['draft', 'published']),
  items: z.array(changelogItemSchema),
  /** Null while a draft. */
  publishedAt: coercedDate.nullable(),
  /** The status that announced it. */
  statusId: z.string().nullable(),
  createdAt: coercedDate,
});
export type Changelog = z.infer<typeof changelogSchema>;

export const changelogListOutput = paginatedOutput(changelogSchema);
export type ChangelogListOutput = z.infer<typeof changelogListOutput>;

export const changelogDraftListOutput = z.object({ data: z.array(changelogSchema) });
export type ChangelogDraftListOutput = z.infer<typeof changelogDraftListOutput>;
