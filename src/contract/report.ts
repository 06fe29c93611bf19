/*
 * Defines the Zod schemas for reporting content, appealing against a decision and working through
 * both queues. A `reportInput` or `appealInput` names its target by kind and id; pending reports
 * come back grouped by target, while appeals come back one by one. The resolve inputs follow the
 * same split: reports are closed by target, an appeal by its own id.
 */
import { z } from 'zod';
import { REPLY_MAX } from './limitRules';

/**
 * `as const` keeps the literal names, from which the enum and its type are derived.
 */
export const REPORTABLE_TARGET_NAMES = ['Mod', 'Rate', 'User', 'Comment'] as const;
export const reportableTargetName = z.enum(REPORTABLE_TARGET_NAMES);
export type ReportableTargetName = z.infer<typeof reportableTargetName>;

/**
 * The reports in the queue hold their classification as plain text, so a stored value that is no
 * longer in this list still passes there, while new reports must use one of these.
 */
export const REPORT_CLASSIFICATIONS = [
  'illegal',
  'pornographic',
  'gamble',
  'personalattack',
  'privacy',
  'spam',
  'spoiler',
  'invalid',
  'flamebait',
  'ratingabuse',
  'shilling',
  'discrimination',
  'verbalabuse',
  'incitement',
  'othercyberbullying',
  'doxxing',
  'cyberbullyvictim',
  'political',
  'misinformation',
  'offtopic',
] as const;
export const reportClassification = z.enum(REPORT_CLASSIFICATIONS);
export type ReportClassification = z.infer<typeof reportClassification>;

export const reportInput = z.object({
  targetName: reportableTargetName,
  targetId: z.string().min(1),
  classification: reportClassification,
  reason: z.string().min(1),
});
export type ReportInput = z.input<typeof reportInput>;

/**
 * Like a report, but without a classification.
 */
export const appealInput = z.object({
  targetName: reportableTargetName,
  targetId: z.string().min(1),
  reason: z.string().min(1),
});
export type AppealInput = z.input<typeof appealInput>;

/** Four kinds can be reported, but only these two wait in the queue. */
export const queueTargetName = z.enum(['Rate', 'Mod']);
export type QueueTargetName = z.infer<typeof queueTargetName>;

export const pendingCountsOutput = z.object({ reports: z.int(), appeals: z.int() });
export type PendingCountsOutput = z.infer<typeof pendingCountsOutput>;

/** Null when the content no longer exists. */
export const queueTarget = z
  .object({
    /** Of the scenario, also when the target is a review of it. */
    title: z.string(),
    content: z.string(),
    /** Null for anonymous content. */
    author: z.string().nullable(),
    modId: z.string().nullable(),
    hidden: z.boolean(),
  })
  .nullable();
export type QueueTarget = z.infer<typeof queueTarget>;

/**
 * The id is required even when the user has no nickname to show.
 */
const sender = z.object({ id: z.string(), nickName: z.string().nullable() });

/** All pending reports on one target. */
export const reportQueueItem = z.object({
  targetName: queueTargetName,
  targetId: z.string(),
  count: z.int(),
  latestAt: z.date(),
  target: queueTarget,
  reports: z.array(
    z.object({ classification: z.string(), reason: z.string(), createdAt: z.date(), user: sender }),
  ),
});
export type ReportQueueItem = z.infer<typeof reportQueueItem>;

/**
 * `targetName` allows all four kinds here, wider than in the report queue. `createdAt` must be a
 * real Date: `z.date()` rejects an ISO text.
 */
export const appealQueueItem = z.object({
  id: z.string(),
  targetName: reportableTargetName,
  targetId: z.string(),
  reason: z.string(),
  createdAt: z.date(),
  user: sender,
  target: queueTarget,
});
export type AppealQueueItem = z.infer<typeof appealQueueItem>;

/**
 * Trimmed before the length check, and an absent reply becomes '', so later code sees a string in
 * either case.
 */
const reply = z.string().trim().max(REPLY_MAX).default('');

/** Closes every pending report on the target. */
export const resolveReportsInput = z.object({
  targetName: queueTargetName,
  targetId: z.string().min(1),
  action: z.enum(['hide', 'dismiss', 'spoiler']),
  reply,
});
export type ResolveReportsInput = z.input<typeof resolveReportsInput>;

/**
 * The check runs on the parsed values: a rejection with a missing or blank reply has become '' by
 * then and fails, with the error placed on `reply`. An acceptance passes without one.
 */
export const resolveAppealInput = z
  .object({ id: z.string().min(1), accept: z.boolean(), reply })
  .refine((input) => input.accept || input.reply !== '', {
    error: 'A rejection needs a reply',
    path: ['reply'],
  });
export type ResolveAppealInput = z.input<typeof resolveAppealInput>;
