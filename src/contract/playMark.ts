/*
 * Defines the marks that a user sets on a scenario, with the inputs to read, set and list them. A
 * list request names one user and one kind, so a row needs just a single `markedAt` beside the
 * scenario.
 */
import { z } from 'zod';
import { idSchema, paginatedOutput, paginationInput } from './common';
import { modListItemSchema } from './mod';

export { applyPlayMarkChange, type PlayMarkChange } from './playMarkRules';

export const playMarkKindSchema = z.enum(['want', 'played']);
export type PlayMarkKind = z.infer<typeof playMarkKindSchema>;

/** When each mark was set, as ISO 8601 texts; null is not marked. */
export const playMarkStateSchema = z.object({
  wantAt: z.string().nullable(),
  playedAt: z.string().nullable(),
});
export type PlayMarkState = z.infer<typeof playMarkStateSchema>;

export const myPlayMarkInput = z.object({ modId: idSchema });
export type MyPlayMarkInput = z.input<typeof myPlayMarkInput>;

/**
 * The two marks are separate switches: true or false states a wish for one, and an absent field
 * stays undefined. { played: true } therefore says nothing about `want`.
 */
export const setPlayMarkInput = z.object({
  modId: idSchema,
  want: z.boolean().optional(),
  played: z.boolean().optional(),
});
export type SetPlayMarkInput = z.input<typeof setPlayMarkInput>;

export const playMarkListInput = paginationInput.extend({
  userId: idSchema,
  kind: playMarkKindSchema,
});
export type PlayMarkListInput = z.input<typeof playMarkListInput>;

export const playMarkListItemSchema = z.object({
  markedAt: z.string(),
  mod: modListItemSchema,
});
export type PlayMarkListItem = z.infer<typeof playMarkListItemSchema>;

export const playMarkListOutput = paginatedOutput(playMarkListItemSchema);
export type PlayMarkListOutput = z.infer<typeof playMarkListOutput>;
