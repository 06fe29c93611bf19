import { z } from 'zod';

export const LIKEABLE_TARGET_NAMES = ['Rate', 'Comment', 'Topic'] as const;
export const likeableTargetName = z.enum(LIKEABLE_TARGET_NAMES);
export type LikeableTargetName = z.infer<typeof likeableTargetName>;

export const LIKE_ATTITUDES = ['like', 'dislike', 'happy'] as const;
export const likeAttitude = z.enum(LIKE_ATTITUDES);
export type LikeAttitude = z.infer<typeof likeAttitude>;

export const likeInput = z.object({ targetName: likeableTargetName, targetId: z.string().min(1) });
export type LikeInput = z.input<typeof likeInput>;

export const declareInput = likeInput.extend({ attitude: likeAttitude });
export type DeclareInput = z.input<typeof declareInput>;

export const likeStatusInput = likeInput;
export type LikeStatusInput = z.input<typeof likeStatusInput>;

/** Both maps are keyed by attitude; an absent one counts 0 and is not held by the viewer. */
export const likeStatusOutput = z.object({
  _id: z.string(),
  declareCounts: z.record(z.string(), z.number()),
  declareStatus: z.record(z.string(), z.boolean()),
});
export type LikeStatusOutput = z.infer<typeof likeStatusOutput>;
