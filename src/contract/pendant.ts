/*
 * Defines the pendant record and the inputs for listing, creating, changing, sending and
 * activating one. The list and detail outputs reuse the record schema. Activation takes only a
 * pendant id, whereas sending also names the user.
 */
import { z } from 'zod';
import { idSchema } from './common';

/** A picture drawn around an avatar. A user's active one is known by its `url`, the record's `pendantUrl`. */
export const pendantSchema = z.object({ id: z.string(), name: z.string(), url: z.string() });
export type Pendant = z.infer<typeof pendantSchema>;

export const pendantListInput = z.object({ ids: z.array(idSchema).optional() });
export type PendantListInput = z.input<typeof pendantListInput>;

export const pendantCreateInput = z.object({ name: z.string().min(1).max(24), url: z.url() });
export type PendantCreateInput = z.input<typeof pendantCreateInput>;

/**
 * The order matters: `partial` makes name and url optional, and `id` is added afterwards so that
 * it stays required. A name or url that is given still has to pass the rules for creation.
 */
export const pendantUpdateInput = pendantCreateInput.partial().extend({ id: idSchema });
export type PendantUpdateInput = z.input<typeof pendantUpdateInput>;

export const pendantSendInput = z.object({ pendantId: idSchema, userId: idSchema });
export type PendantSendInput = z.input<typeof pendantSendInput>;

export const pendantDetailInput = z.object({ id: idSchema });
export type PendantDetailInput = z.input<typeof pendantDetailInput>;

export const pendantActivateInput = z.object({ pendantId: idSchema });
export type PendantActivateInput = z.input<typeof pendantActivateInput>;

export const pendantListOutput = z.array(pendantSchema);
export type PendantListOutput = z.infer<typeof pendantListOutput>;

/**
 * Null is a valid answer here, so callers have to handle it before they read any field.
 */
export const pendantDetailOutput = pendantSchema.nullable();
export type PendantDetailOutput = z.infer<typeof pendantDetailOutput>;

export const pendantSuccessOutput = z.object({ success: z.literal(true) });
export type PendantSuccessOutput = z.infer<typeof pendantSuccessOutput>;
