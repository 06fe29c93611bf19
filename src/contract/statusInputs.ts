/*
 * Checks what a client sends to publish, edit, vote on or translate a status. Publishing and
 * editing both grow from one content schema: publishing adds defaults, while editing makes the
 * fields optional and fills in nothing. Input types taken with `z.input` show the shape before
 * parsing, so a caller may leave out whatever a default supplies.
 */
import { z } from 'zod';
import { isLanguageTag } from './languageTag';
import { POST_LIMITS } from './limitRules';
import { quotePolicySchema, statusAttachmentSchema, statusVisibilitySchema } from './statusRecords';
import { SUPPORTED_LANGUAGES } from './translation';

/**
 * A twelfth of the mean Gregorian year: 365.2425 days of 86,400 seconds, divided by 12.
 */
const MONTH_IN_SECONDS = 2_629_746;

/**
 * Kept apart because publishing declares `content` anew to give it a default, and must keep the
 * same length limit.
 */
const text = z.string().max(POST_LIMITS.text);

/** What publishing and editing have in common. */
export const statusContentSchema = z.object({
  content: text,
  /** The content warning. */
  cw: z.string().nullish(),
  /** Media stay hidden until tapped. */
  sensitive: z.boolean().optional(),
  language: z.string().max(35).refine(isLanguageTag, 'Invalid language tag').nullish(),
  attachments: z.array(statusAttachmentSchema).max(20).optional(),
});
export type StatusContentData = z.infer<typeof statusContentSchema>;

/**
 * Options are trimmed before they are measured and compared, so "Yes" and " Yes " count as twins
 * and a blank option fails the minimum of 1.
 */
export const pollInputSchema = z.object({
  options: z
    .array(z.string().trim().min(1).max(POST_LIMITS.pollOption))
    .min(2)
    .max(POST_LIMITS.pollOptions)
    .refine((options) => new Set(options).size === options.length, 'Options must differ'),
  multiple: z.boolean().default(false),
  /** Seconds until the poll closes. */
  expiresIn: z.int().min(300).max(MONTH_IN_SECONDS),
});
export type PollInput = z.input<typeof pollInputSchema>;

/**
 * Counted from 0. The poll itself is not at hand here, so an index past its last option still
 * parses.
 */
export const votePollInputSchema = z.object({
  statusId: z.string(),
  /** Indexes of the options. */
  choices: z.array(z.int().min(0)).min(1).max(4),
});
export type VotePollInput = z.input<typeof votePollInputSchema>;

export const publishStatusSchema = statusContentSchema.extend({
  content: text.default(''),
  poll: pollInputSchema.optional(),
  quoteId: z.string().optional(),
  quotePolicy: quotePolicySchema.default('public'),
  contentType: z.enum(['text', 'markdown', 'html']).default('text'),
  visibility: statusVisibilitySchema.default('public'),
  replyId: z.string().optional(),
  recipientIds: z.array(z.string()).max(100).optional(),
});
export type PublishStatus = z.input<typeof publishStatusSchema>;

// Derived from the plain content, not from what is published: an edit must not bring defaults with it.
export const editStatusSchema = statusContentSchema.partial().extend({
  statusId: z.string(),
  contentType: z.enum(['text', 'markdown']).optional(),
});
export type EditStatus = z.input<typeof editStatusSchema>;

export const statusIdInputSchema = z.object({ statusId: z.string() });
export type StatusIdInput = z.input<typeof statusIdInputSchema>;

export const translateStatusInputSchema = z.object({
  statusId: z.string(),
  language: z.enum(SUPPORTED_LANGUAGES, 'Unsupported language'),
});
export type TranslateStatusInput = z.input<typeof translateStatusInputSchema>;
