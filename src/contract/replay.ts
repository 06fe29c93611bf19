/*
 * Defines the Zod schemas for video replays: the stored record, the list query and the inputs and
 * outputs of each operation. Detail, creation and update all return the full `replaySchema`, and
 * the list wraps the same record in pages. Single replays are addressed by `bvid`, not by `_id`.
 */
import { z } from 'zod';
import { coercedDate, idSchema, paginatedOutput, paginationInput, sortDirection } from './common';

/**
 * Both keys may be given at once; the schema doesn't say which goes first.
 */
export const replaySortInput = z.object({
  createdAt: sortDirection.optional(),
  clickCount: sortDirection.optional(),
});
export type ReplaySortInput = z.input<typeof replaySortInput>;

/** The uploader on the video site. */
export const replayOwnerSchema = z.object({
  mid: z.number().optional(),
  name: z.string().optional(),
  face: z.string().optional(),
});
export type ReplayOwner = z.infer<typeof replayOwnerSchema>;

export const replayPageSchema = z.object({
  page: z.number(),
  part: z.string(),
  /** In seconds. */
  duration: z.number(),
});
export type ReplayPage = z.infer<typeof replayPageSchema>;

/**
 * A smaller view of a scenario than the one in reviews: it has no merge flag and no game system.
 */
export const replayModSchema = z.object({
  _id: z.string(),
  title: z.string(),
  coverUrl: z.string(),
  description: z.string(),
  rateAvg: z.number(),
  rateCount: z.number(),
});
export type ReplayMod = z.infer<typeof replayModSchema>;

/**
 * `mod` is null for a replay tied to no scenario, but the key itself must be there. The fields of
 * `owner` are each optional, so an empty object is a valid owner.
 */
export const replaySchema = z.object({
  _id: z.string(),
  /** The video's id on Bilibili, by which replays are opened too. */
  bvid: z.string(),
  /** How many parts the video has. */
  videos: z.number(),
  coverUrl: z.string(),
  title: z.string(),
  description: z.string(),
  /** In seconds. */
  duration: z.number(),
  owner: replayOwnerSchema,
  pages: z.array(replayPageSchema),
  isRecommend: z.boolean(),
  clickCount: z.number(),
  mod: replayModSchema.nullable(),
  createdAt: coercedDate,
});
export type Replay = z.infer<typeof replaySchema>;

/**
 * `isRecommend: false` is a condition of its own, different from leaving the field out.
 */
export const replayFilterInput = z.object({
  modId: idSchema.optional(),
  isRecommend: z.boolean().optional(),
});
export type ReplayFilterInput = z.input<typeof replayFilterInput>;

export const replayListInput = paginationInput.extend({
  sort: replaySortInput.optional(),
  filter: replayFilterInput.optional(),
});
export type ReplayListInput = z.input<typeof replayListInput>;

export const replayDetailInput = z.object({ bvid: z.string().min(1) });
export type ReplayDetailInput = z.input<typeof replayDetailInput>;

/**
 * The message is shown for an empty `bvid`. The scenario is optional, which matches the nullable
 * `mod` of the result.
 */
export const createReplayInput = z.object({
  bvid: z.string().min(1, '请填写bilibili视频的bv号'),
  modId: idSchema.optional(),
});
export type CreateReplayInput = z.input<typeof createReplayInput>;

/**
 * Only names the replay and carries no new values, so title, parts and the rest can't be set
 * through this input.
 */
export const updateReplayInput = z.object({ bvid: z.string().min(1) });
export type UpdateReplayInput = z.input<typeof updateReplayInput>;

export const deleteReplayInput = z.object({ bvid: z.string().min(1) });
export type DeleteReplayInput = z.input<typeof deleteReplayInput>;

export const replayListOutput = paginatedOutput(replaySchema);
export type ReplayListOutput = z.infer<typeof replayListOutput>;

export const replayDetailOutput = replaySchema;
export type ReplayDetailOutput = z.infer<typeof replayDetailOutput>;

export const createReplayOutput = replaySchema;
export type CreateReplayOutput = z.infer<typeof createReplayOutput>;

export const updateReplayOutput = replaySchema;
export type UpdateReplayOutput = z.infer<typeof updateReplayOutput>;

/**
 * Unlike the other operations, deletion returns a flag and not the record.
 */
export const deleteReplayOutput = z.object({ success: z.boolean() });
export type DeleteReplayOutput = z.infer<typeof deleteReplayOutput>;
