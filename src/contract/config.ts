import { z } from 'zod';

// Both items are loose: whoever configures them may add keys that only newer apps read.

export const configBannerItemSchema = z.looseObject({
  priority: z.number(),
  imageUrl: z.string(),
  /** "link" and "jump" open `link`, "gift" redeems `code`; a banner with any other action is inert. */
  action: z.string().optional(),
  link: z.string().optional(),
  code: z.string().optional(),
});
export type ConfigBannerItem = z.infer<typeof configBannerItemSchema>;

export const configEventItemSchema = z.looseObject({
  priority: z.number(),
  imageUrl: z.string().optional(),
  action: z.string().optional(),
  page: z.string().optional(),
  startAt: z.string().optional(),
  endAt: z.string().optional(),
});
export type ConfigEventItem = z.infer<typeof configEventItemSchema>;

export const configBannerOutput = z.array(configBannerItemSchema);
export type ConfigBannerOutput = z.infer<typeof configBannerOutput>;

export const configEventOutput = z.array(configEventItemSchema);
export type ConfigEventOutput = z.infer<typeof configEventOutput>;
