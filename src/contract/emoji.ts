/*
 * Defines custom emoji as they are listed, created and changed; a new image address goes through
 * `httpsUrl`, whereas a listed `url` is read as plain text.
 */
import { z } from 'zod';
import { httpsUrl } from './webUrlSchema';

/**
 * 'ok' and 'blob_cat' pass; 'x', ':ok:' and 'blob-cat' do not.
 */
export const emojiShortcodeSchema = z.string().regex(/^[A-Za-z0-9_]{2,100}$/);

/**
 * Left out, it stays undefined; null passes as a value of its own.
 */
const category = z.string().max(100).nullish();

export const customEmojiSchema = z.object({
  id: z.string(),
  shortcode: z.string(),
  url: z.string(),
  category: z.string().nullable(),
  disabled: z.boolean(),
});
export type CustomEmoji = z.infer<typeof customEmojiSchema>;

export const customEmojiListOutputSchema = z.object({ data: z.array(customEmojiSchema) });
export type CustomEmojiListOutput = z.infer<typeof customEmojiListOutputSchema>;

export const createCustomEmojiSchema = z.object({
  shortcode: emojiShortcodeSchema,
  imageUrl: httpsUrl,
  category,
});
export type CreateCustomEmoji = z.input<typeof createCustomEmojiSchema>;

/**
 * `shortcode` is no field here, so zod drops it from an update.
 */
export const updateCustomEmojiSchema = z.object({
  id: z.string(),
  imageUrl: httpsUrl.optional(),
  category,
  disabled: z.boolean().optional(),
});
export type UpdateCustomEmoji = z.input<typeof updateCustomEmojiSchema>;
