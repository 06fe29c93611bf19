/*
 * Shapes what is exchanged when a record is blocked, when blocks are listed or counted, and when a
 * block is lifted. The three target names form one enum, which checks the input of a new block and
 * the optional filter of the list. A list row joins the shared block fields with a target, and its
 * `targetName` picks the shape that target is checked against.
 */
import { z } from 'zod';
import { coercedDate, paginatedOutput, paginationInput } from './common';

/**
 * `as const` keeps the literals, so the type is the union of the three names and not plain string.
 * A fourth name needs a branch in `blockItemSchema` and a counter in `blockCountOutput` as well;
 * neither is derived from this list.
 */
export const BLOCK_TARGET_NAMES = ['Mod', 'User', 'Rate'] as const;
export const blockTargetName = z.enum(BLOCK_TARGET_NAMES);
export type BlockTargetName = z.infer<typeof blockTargetName>;

export const blockInput = z.object({ targetName: blockTargetName, targetId: z.string().min(1) });
export type BlockInput = z.input<typeof blockInput>;

export const blockListInput = paginationInput.extend({ targetName: blockTargetName.optional() });
export type BlockListInput = z.input<typeof blockListInput>;

export const blockedUserTarget = z.object({ id: z.string(), nickName: z.string(), avatarUrl: z.string() });
export type BlockedUserTarget = z.infer<typeof blockedUserTarget>;

export const blockedModTarget = z.object({
  id: z.string(),
  title: z.string(),
  coverUrl: z.string(),
  description: z.string(),
  moduleRule: z.string(),
  rateAvg: z.number(),
  rateCount: z.number(),
});
export type BlockedModTarget = z.infer<typeof blockedModTarget>;

export const blockedRateTarget = z.object({
  id: z.string(),
  modId: z.string().nullable(),
  userId: z.string().nullable(),
  rate: z.number(),
  remark: z.string(),
});
export type BlockedRateTarget = z.infer<typeof blockedRateTarget>;

const block = z.object({ id: z.string(), targetId: z.string(), createdAt: coercedDate });

/** `target` is null once the blocked record is gone; the block itself stays until it is lifted. */
export const blockItemSchema = z.discriminatedUnion('targetName', [
  block.extend({ targetName: z.literal('User'), target: blockedUserTarget.nullable() }),
  block.extend({ targetName: z.literal('Mod'), target: blockedModTarget.nullable() }),
  block.extend({ targetName: z.literal('Rate'), target: blockedRateTarget.nullable() }),
]);
export type BlockItem = z.infer<typeof blockItemSchema>;

export const blockListOutput = paginatedOutput(blockItemSchema);
export type BlockListOutput = z.infer<typeof blockListOutput>;

/**
 * The keys are required, so a kind without blocks is sent as 0; leaving it out fails the parse.
 */
export const blockCountOutput = z.object({ Mod: z.number(), User: z.number(), Rate: z.number() });
export type BlockCountOutput = z.infer<typeof blockCountOutput>;

export const blockOutput = z.object({ created: z.boolean() });
export type BlockOutput = z.infer<typeof blockOutput>;

export const blockCancelOutput = z.object({ removed: z.boolean() });
export type BlockCancelOutput = z.infer<typeof blockCancelOutput>;
