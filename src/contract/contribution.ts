/*
 * Describes who contributed what to the scenarios, and the calls that show, thank and sum up that
 * work. The same work is seen from two sides: the scenarios that one user maintains, and the users
 * who maintain one scenario. Small user and scenario shapes are shared by these views, the feed
 * and the overview. Thanks go to single log entries. The last schemas switch the digest and report
 * the counts of runs.
 */
import { z } from 'zod';
import { coercedDate, paginatedOutput, paginationInput } from './common';

/**
 * `username` must be sent even when there is none, as null; the other three are plain texts.
 */
export const ledgerUserSchema = z.object({
  _id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
  username: z.string().nullable(),
});
export type LedgerUser = z.infer<typeof ledgerUserSchema>;

const ledgerMod = z.object({ _id: z.string(), title: z.string(), coverUrl: z.string() });
export type LedgerMod = z.infer<typeof ledgerMod>;

export const feedFilterSchema = z.enum(['all', 'mod', 'rate']);
export type FeedFilter = z.infer<typeof feedFilterSchema>;

/** What an entry lacks; "noReview" are wanted scenarios that nobody has reviewed. */
export const helpWantedKindSchema = z.enum(['noDescription', 'noCover', 'noTags', 'noReview']);
export type HelpWantedKind = z.infer<typeof helpWantedKindSchema>;

export const contributionSummaryInput = z.object({ userId: z.string() });
export type ContributionSummaryInput = z.input<typeof contributionSummaryInput>;

/**
 * The four counters are required, so a user without contributions is described by zeros and a null
 * `firstYear`.
 */
export const contributionSummaryOutput = z.object({
  maintainedMods: z.number(),
  longReviews: z.number(),
  thanksReceived: z.number(),
  likesReceived: z.number(),
  /** The year since which the user contributes. */
  firstYear: z.number().nullable(),
});
export type ContributionSummaryOutput = z.infer<typeof contributionSummaryOutput>;

/**
 * `days` is 371 when left out; 6 and 401 are refused.
 */
export const contributionCalendarInput = z.object({
  userId: z.string(),
  days: z.number().min(7).max(400).default(371),
});
export type ContributionCalendarInput = z.input<typeof contributionCalendarInput>;

export const contributionCalendarOutput = z.object({
  days: z.array(z.object({ day: z.string(), count: z.number() })),
});
export type ContributionCalendarOutput = z.infer<typeof contributionCalendarOutput>;

export const maintainedModsInput = paginationInput.extend({ userId: z.string() });
export type MaintainedModsInput = z.input<typeof maintainedModsInput>;

/**
 * The counterpart of `modMaintainerSchema`: there the row names the user, here the scenario, and
 * here it counts thanks too.
 */
export const maintainedModSchema = z.object({
  mod: ledgerMod,
  editCount: z.number(),
  /** Names of the scenario's fields that the user changed. */
  changedKeys: z.array(z.string()),
  created: z.boolean(),
  thanksCount: z.number(),
  lastAt: coercedDate,
});
export type MaintainedMod = z.infer<typeof maintainedModSchema>;

export const maintainedModsOutput = paginatedOutput(maintainedModSchema);
export type MaintainedModsOutput = z.infer<typeof maintainedModsOutput>;

export const modMaintainersInput = z.object({ modId: z.string() });
export type ModMaintainersInput = z.input<typeof modMaintainersInput>;

export const modMaintainerSchema = z.object({
  user: ledgerUserSchema,
  editCount: z.number(),
  changedKeys: z.array(z.string()),
  created: z.boolean(),
  lastAt: coercedDate,
});
export type ModMaintainer = z.infer<typeof modMaintainerSchema>;

/**
 * `lastEdit` stands beside the list and is null, not missing, when there is no edit to show.
 */
export const modMaintainersOutput = z.object({
  maintainers: z.array(modMaintainerSchema),
  lastEdit: z.object({ user: ledgerUserSchema, at: coercedDate }).nullable(),
});
export type ModMaintainersOutput = z.infer<typeof modMaintainersOutput>;

/**
 * At most 100 ids a call, which is also the largest page of `paginationInput`, so the entries of
 * one page fit into one question. An empty list parses.
 */
export const logThanksInput = z.object({ logIds: z.array(z.string()).max(100) });
export type LogThanksInput = z.input<typeof logThanksInput>;

export const logThanksSchema = z.object({
  logId: z.string(),
  count: z.number(),
  /** By the viewer. */
  thanked: z.boolean(),
});
export type LogThanks = z.infer<typeof logThanksSchema>;

/**
 * Each row repeats its `logId`, so counts can be matched by id and not by position.
 */
export const logThanksOutput = z.array(logThanksSchema);
export type LogThanksOutput = z.infer<typeof logThanksOutput>;

export const thankInput = z.object({ logId: z.string() });
export type ThankInput = z.input<typeof thankInput>;

/**
 * The answer to a thank has the shape of a row in the list of counts, so it can take the place of
 * the row with the same `logId`.
 */
export const thankOutput = logThanksSchema;
export type ThankOutput = z.infer<typeof thankOutput>;

/**
 * Without a filter the feed asks for 'all'. The filter's words are coarser than the `kind` of a
 * feed item, which tells five apart.
 */
export const communityFeedInput = paginationInput.extend({ filter: feedFilterSchema.default('all') });
export type CommunityFeedInput = z.input<typeof communityFeedInput>;

/** All that one person did of one kind on one day. */
export const feedItemSchema = z.object({
  id: z.string(),
  kind: z.enum(['mod_create', 'mod_edit', 'tag_edit', 'rate', 'feedback_shipped']),
  user: ledgerUserSchema,
  at: coercedDate,
  count: z.number(),
  mod: ledgerMod.nullable(),
});
export type FeedItem = z.infer<typeof feedItemSchema>;

export const communityFeedOutput = paginatedOutput(feedItemSchema);
export type CommunityFeedOutput = z.infer<typeof communityFeedOutput>;

/**
 * The keys under `helpWanted` are the words of `helpWantedKindSchema`, written out again: a new
 * kind has to be added in both places.
 */
export const communityOverviewOutput = z.object({
  week: z.object({
    newMods: z.number(),
    edits: z.number(),
    newReviews: z.number(),
    contributors: z.number(),
  }),
  month: z.object({ total: z.number(), users: z.array(ledgerUserSchema) }),
  helpWanted: z.object({
    noDescription: z.number(),
    noCover: z.number(),
    noTags: z.number(),
    noReview: z.number(),
  }),
});
export type CommunityOverviewOutput = z.infer<typeof communityOverviewOutput>;

export const communityPulseOutput = z.object({
  /** Of the last 30 days. */
  recentUpdates: z.number(),
  /** `mergedAt` is when the merge takes effect. */
  pendingMerges: z.array(z.object({ mod: ledgerMod, target: ledgerMod, mergedAt: coercedDate })),
});
export type CommunityPulseOutput = z.infer<typeof communityPulseOutput>;

export const helpWantedInput = paginationInput.extend({ kind: helpWantedKindSchema });
export type HelpWantedInput = z.input<typeof helpWantedInput>;

export const helpWantedModSchema = ledgerMod.extend({ markCount: z.number(), rateCount: z.number() });
export type HelpWantedMod = z.infer<typeof helpWantedModSchema>;

export const helpWantedOutput = paginatedOutput(helpWantedModSchema);
export type HelpWantedOutput = z.infer<typeof helpWantedOutput>;

export const digestSettingOutput = z.object({ enabled: z.boolean() });
export type DigestSettingOutput = z.infer<typeof digestSettingOutput>;

export const digestSettingInput = z.object({ enabled: z.boolean() });
export type DigestSettingInput = z.input<typeof digestSettingInput>;

/**
 * The pattern covers the whole text: '2026-03' passes, '2026-3' and '2026-03-01' fail. Left out,
 * `month` stays undefined, as there is no default.
 */
export const runDigestInput = z.object({
  month: z
    .string()
    .regex(/^\d{4}-\d{2}$/)
    .optional(),
});
export type RunDigestInput = z.input<typeof runDigestInput>;

export const runDigestOutput = z.object({ sent: z.number() });
export type RunDigestOutput = z.infer<typeof runDigestOutput>;

export const backfillOutput = z.object({ events: z.number() });
export type BackfillOutput = z.infer<typeof backfillOutput>;

/**
 * Mails are counted apart from `sent`, as queued and not as delivered.
 */
export const thankYouOutput = z.object({ sent: z.number(), emailsQueued: z.number() });
export type ThankYouOutput = z.infer<typeof thankYouOutput>;
