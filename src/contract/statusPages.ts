/*
 * Describes requests for timelines and account lists, and the answers to them. Most requests
 * spread one shared set of paging fields into their schema; the `nextCursor` of an answer goes
 * back as the `cursor` of the following request. Rows of statuses come in two depths: the stored
 * record alone, or the view that adds the author, the quote and what the viewer did with it.
 */
import { z } from 'zod';
import { coercedDate } from './common';
import { statusAccountSchema, statusOutputSchema, statusViewSchema } from './statusRecords';

// Pages of statuses and accounts follow an opaque cursor: none asks for the first page, null ends the list.

const page = {
  cursor: z.string().optional(),
  limit: z.int().min(1).max(50).default(20),
};
/**
 * Shared by the scenario's timeline and the query for its latest date, so both accept the same
 * ids.
 */
const modId = z.string().min(1).max(64);

export const accountTimelineFilterSchema = z.enum(['posts', 'replies', 'media']);
export type AccountTimelineFilter = z.infer<typeof accountTimelineFilterSchema>;

export const publicTimelineInputSchema = z.object({
  /** Only statuses written on this service. */
  local: z.boolean().default(false),
  ...page,
});
export type PublicTimelineInput = z.input<typeof publicTimelineInputSchema>;

export const tagTimelineInputSchema = z.object({ tag: z.string().min(1).max(100), ...page });
export type TagTimelineInput = z.input<typeof tagTimelineInputSchema>;

export const modTimelineInputSchema = z.object({ modId, ...page });
export type ModTimelineInput = z.input<typeof modTimelineInputSchema>;

/**
 * Takes no paging fields, since the answer is a single date and not a list.
 */
export const modTimelineLatestInputSchema = z.object({ modId });
export type ModTimelineLatestInput = z.input<typeof modTimelineLatestInputSchema>;

export const accountTimelineInputSchema = z.object({
  userId: z.string(),
  filter: accountTimelineFilterSchema.default('posts'),
  ...page,
});
export type AccountTimelineInput = z.input<typeof accountTimelineInputSchema>;

/**
 * For lists that need nothing but paging. A limit of 51 is refused, not cut to 50; a missing one
 * becomes 20.
 */
export const statusPageInputSchema = z.object(page);
export type StatusPageInput = z.input<typeof statusPageInputSchema>;

/** Who liked or boosted a status. */
export const statusAccountPageInputSchema = z.object({
  statusId: z.string(),
  cursor: page.cursor,
  limit: z.int().min(1).max(80).default(40),
});
export type StatusAccountPageInput = z.input<typeof statusAccountPageInputSchema>;

/**
 * The cursor is null at the end, but a request takes a text or nothing: stop there instead of
 * sending the null back.
 */
export const statusPageOutputSchema = z.object({
  data: z.array(statusOutputSchema),
  nextCursor: z.string().nullable(),
});
export type StatusPageOutput = z.infer<typeof statusPageOutputSchema>;

export const statusViewPageOutputSchema = z.object({
  data: z.array(statusViewSchema),
  nextCursor: z.string().nullable(),
});
export type StatusViewPageOutput = z.infer<typeof statusViewPageOutputSchema>;

/**
 * Has no cursor, so a reader has to take the list as a whole.
 */
export const statusViewListOutputSchema = z.object({ data: z.array(statusViewSchema) });
export type StatusViewListOutput = z.infer<typeof statusViewListOutputSchema>;

/** The statuses above one in its thread. */
export const statusContextOutputSchema = z.object({ ancestors: z.array(statusViewSchema) });
export type StatusContextOutput = z.infer<typeof statusContextOutputSchema>;

export const statusAccountPageOutputSchema = z.object({
  data: z.array(statusAccountSchema),
  nextCursor: z.string().nullable(),
});
export type StatusAccountPageOutput = z.infer<typeof statusAccountPageOutputSchema>;

/**
 * `nullable` wraps the date, so null passes through untouched and is not turned into a date.
 */
export const modTimelineLatestOutputSchema = z.object({
  /** When somebody last wrote about the scenario. */
  lastStatusAt: coercedDate.nullable(),
});
export type ModTimelineLatestOutput = z.infer<typeof modTimelineLatestOutputSchema>;
