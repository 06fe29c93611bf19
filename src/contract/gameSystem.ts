import { z } from 'zod';
import { tagNamesSchema } from './tag';

export const gameSystemNamesSchema = z.object({
  zh: z.string(),
  en: z.string(),
  ja: z.string(),
  ko: z.string(),
});
export type GameSystemNames = z.infer<typeof gameSystemNamesSchema>;

export const gameSystemRefSchema = z.object({ id: z.string(), names: gameSystemNamesSchema });
export type GameSystemRef = z.infer<typeof gameSystemRefSchema>;

export const gameSystemLinkSchema = z.object({ name: z.string(), url: z.string() });
export type GameSystemLink = z.infer<typeof gameSystemLinkSchema>;

export const gameSystemSchema = gameSystemRefSchema.extend({
  parentId: z.string().nullable(),
  descriptions: gameSystemNamesSchema.partial(),
  coverUrl: z.string(),
  links: z.array(gameSystemLinkSchema),
  modCount: z.number(),
  sampleCovers: z.array(z.string()),
  featuredTags: z.array(z.string()),
});
export type GameSystem = z.infer<typeof gameSystemSchema>;

export const gameSystemTagSchema = z.object({
  name: z.string(),
  names: tagNamesSchema,
  modCount: z.number(),
  dimension: z.string().nullable(),
});
export type GameSystemTag = z.infer<typeof gameSystemTagSchema>;

export const gameSystemTagDimensionSchema = z.object({ name: z.string(), names: tagNamesSchema });
export type GameSystemTagDimension = z.infer<typeof gameSystemTagDimensionSchema>;

export const gameSystemDetailInput = z.object({ id: z.string() });
export type GameSystemDetailInput = z.input<typeof gameSystemDetailInput>;

export const gameSystemTagsInput = z.object({ id: z.string() });
export type GameSystemTagsInput = z.input<typeof gameSystemTagsInput>;

export const gameSystemListOutput = z.array(gameSystemSchema);
export type GameSystemListOutput = z.infer<typeof gameSystemListOutput>;

export const gameSystemDetailOutput = gameSystemSchema;
export type GameSystemDetailOutput = z.infer<typeof gameSystemDetailOutput>;

export const gameSystemTagsOutput = z.object({
  tags: z.array(gameSystemTagSchema),
  dimensions: z.array(gameSystemTagDimensionSchema),
});
export type GameSystemTagsOutput = z.infer<typeof gameSystemTagsOutput>;
