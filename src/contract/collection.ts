/*
 * Defines how named collections of records are listed, read, created, changed and reordered. A
 * collection holds its content as references, pairs of a kind and an id, and the same pair is used
 * to ask which collections hold a record. Details come in a separate output for scenarios, which
 * adds player numbers, rule and game system to the summary. Inputs name a collection by `id`,
 * while the collections returned carry `_id`.
 */
import { z } from 'zod';
import { coercedDate, idSchema, paginatedOutput, paginationInput, sortDirection } from './common';
import { gameSystemRefSchema } from './gameSystem';
import { COLLECTION_NAME_MAX } from './limitRules';
import { modSummarySchema } from './mod';

export const collectionAccessLevel = z.enum(['public', 'private']);
export type CollectionAccessLevel = z.infer<typeof collectionAccessLevel>;

export const collectionTargetName = z.enum([
  'Mod',
  'Rate',
  'Topic',
  'Comment',
  'Collection',
  'User',
  'Replay',
  'Domain',
  'Tag',
]);
export type CollectionTargetName = z.infer<typeof collectionTargetName>;

export const collectionItemSchema = z.object({
  targetName: collectionTargetName,
  targetId: z.string(),
});
export type CollectionItem = z.infer<typeof collectionItemSchema>;

/**
 * `coverUrl` must be present even when there is no cover, whereas `previewCovers` may be missing,
 * so a reader checks the first for an empty text and the second for undefined.
 */
export const collectionDtoSchema = z.object({
  _id: z.string(),
  name: z.string(),
  description: z.string(),
  /** Empty without an own cover. */
  coverUrl: z.string(),
  isDefault: z.boolean(),
  accessLevel: collectionAccessLevel,
  createdAt: coercedDate,
  isFavorited: z.boolean(),
  favoriteCount: z.number(),
  itemCount: z.number(),
  commentCount: z.number(),
  user: z.object({ _id: z.string(), nickName: z.string(), avatarUrl: z.string() }),
  items: z.array(collectionItemSchema),
  /** Stands in for a missing cover. */
  previewCovers: z.array(z.string()).optional(),
  canEdit: z.boolean(),
});
export type CollectionDto = z.infer<typeof collectionDtoSchema>;

/**
 * The player numbers are a tuple: `[3, 5]` parses, `[3]` and `[3, 4, 5]` do not.
 */
export const collectionModItemSchema = modSummarySchema.extend({
  playerNumber: z.tuple([z.number(), z.number()]),
  moduleRule: z.string(),
  gameSystem: gameSystemRefSchema,
});
export type CollectionModItem = z.infer<typeof collectionModItemSchema>;

export const collectionSortInput = z.object({
  createdAt: sortDirection.optional(),
  favoriteCount: sortDirection.optional(),
});
export type CollectionSortInput = z.input<typeof collectionSortInput>;

/**
 * The fields are optional and paging has defaults, so `{}` parses to `{ cursor: 1, pageSize: 20
 * }`.
 */
export const collectionListInput = paginationInput.extend({
  sort: collectionSortInput.optional(),
  /** With `targetId`: only collections that hold this record. */
  targetName: collectionTargetName.optional(),
  targetId: z.string().optional(),
  creatorId: z.string().optional(),
  filter: z.object({ isRecommend: z.boolean().optional() }).optional(),
});
export type CollectionListInput = z.input<typeof collectionListInput>;

export const collectionDetailInput = z.object({ id: idSchema });
export type CollectionDetailInput = z.input<typeof collectionDetailInput>;

export const collectionStatusInput = collectionItemSchema;
export type CollectionStatusInput = z.input<typeof collectionStatusInput>;

/**
 * The message belongs to the upper bound; an empty name gets zod's own. Its number is written out,
 * so a change of `COLLECTION_NAME_MAX` has to be made in the text too.
 */
export const createCollectionInput = z.object({
  name: z.string().min(1).max(COLLECTION_NAME_MAX, '收藏夹名字最大20字'),
});
export type CreateCollectionInput = z.input<typeof createCollectionInput>;

/**
 * A field left out stays undefined after the parse, which tells it from one set to an empty text.
 * The latter passes for `description` and `coverUrl` but not for `name`, which needs a character
 * once it is given.
 */
export const updateCollectionInput = z.object({
  id: idSchema,
  name: z.string().min(1).max(COLLECTION_NAME_MAX).optional(),
  description: z.string().optional(),
  coverUrl: z.string().optional(),
  accessLevel: collectionAccessLevel.optional(),
});
export type UpdateCollectionInput = z.input<typeof updateCollectionInput>;

/**
 * Stricter than `collectionItemSchema`: an empty `targetId` is refused here, with a message of its
 * own.
 */
export const collectionItemMutationInput = z.object({
  id: idSchema,
  targetName: collectionTargetName,
  targetId: z.string().min(1, '收藏品Id错误'),
});
export type CollectionItemMutationInput = z.input<typeof collectionItemMutationInput>;

export const updateCollectionItemsInput = z.object({
  id: idSchema,
  /** The whole list in its new order. */
  items: z.array(collectionItemSchema),
});
export type UpdateCollectionItemsInput = z.input<typeof updateCollectionItemsInput>;

export const collectionOutput = collectionDtoSchema;
export type CollectionOutput = z.infer<typeof collectionOutput>;

export const collectionMineOutput = z.array(collectionDtoSchema);
export type CollectionMineOutput = z.infer<typeof collectionMineOutput>;

export const collectionListOutput = paginatedOutput(collectionDtoSchema);
export type CollectionListOutput = z.infer<typeof collectionListOutput>;

/** By the collection's `_id`: does it hold the record asked about? */
export const collectionStatusOutput = z.record(z.string(), z.boolean());
export type CollectionStatusOutput = z.infer<typeof collectionStatusOutput>;

export const collectionItemsOutput = z.array(collectionModItemSchema);
export type CollectionItemsOutput = z.infer<typeof collectionItemsOutput>;

export const collectionMutationAck = z.object({ success: z.boolean() });
export type CollectionMutationAck = z.infer<typeof collectionMutationAck>;
