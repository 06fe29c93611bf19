import { z } from 'zod';

export const giftItemSchema = z.object({
  type: z.string(),
  /** A pendant's id when the type is "pendant". */
  itemId: z.string().nullable(),
});
export type GiftItem = z.infer<typeof giftItemSchema>;

export const giftCodeInput = z.object({ code: z.string().min(1) });
export type GiftCodeInput = z.input<typeof giftCodeInput>;

export const giftRetrieveOutput = z.object({
  coverUrl: z.string(),
  message: z.string(),
  /** The viewer has redeemed this code already, and `items` tells what it gave. */
  received: z.boolean(),
  items: z.array(giftItemSchema).optional(),
});
export type GiftRetrieveOutput = z.infer<typeof giftRetrieveOutput>;

export const giftRedeemOutput = z.object({ items: z.array(giftItemSchema) });
export type GiftRedeemOutput = z.infer<typeof giftRedeemOutput>;
