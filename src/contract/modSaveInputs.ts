/*
 * Checks what a client sends to create or change a scenario. Both inputs are put together from the
 * same parts for authors, files and localizations, so a limit changed in a part applies to both.
 * They differ in how they treat gaps: an update may leave out anything but the id, while creation
 * demands a few basics. The exported types describe the input before parsing, so a field with a
 * default stays optional for callers.
 */
import { z } from 'zod';
import { idSchema } from './common';
import { modLicenseInput } from './license';
import { SCENARIO_LIMITS } from './limitRules';
import { modHandoutSchema, relatedLinkSchema } from './modRecords';
import { languageCode } from './translation';

/** One credit: an account, or the free name of somebody without one. */
export const modAuthorInput = z
  .object({
    userId: z.string().min(1).optional(),
    nickName: z.string().trim().max(SCENARIO_LIMITS.author).optional(),
    role: z.string().trim().min(1).max(SCENARIO_LIMITS.role).default('$author'),
  })
  .refine(({ userId, nickName }) => !!userId || !!nickName, { error: 'userId or nickName is required' });
export type ModAuthorInput = z.input<typeof modAuthorInput>;

/**
 * Stricter than the stored file: `size` and `type` must be present and not null. There is no
 * `clickCount`, so a count sent back along with a file is dropped in parsing and cannot be set
 * through this input.
 */
export const modFileInputSchema = z.object({
  name: z.string(),
  size: z.number(),
  url: z.string(),
  type: z.string(),
});
export type ModFileInput = z.input<typeof modFileInputSchema>;

/**
 * Being strict, it rejects an unknown field name instead of silently dropping it. An empty text
 * fails as well; a field without a translation has to be left out.
 */
export const modLocalizationFieldsSchema = z.strictObject({
  title: z.string().min(1).max(SCENARIO_LIMITS.translatedTitle).optional(),
  description: z.string().min(1).max(SCENARIO_LIMITS.translatedDescription).optional(),
});
export type ModLocalizationFields = z.infer<typeof modLocalizationFieldsSchema>;

export const modLocalizationsInput = z.record(languageCode, modLocalizationFieldsSchema);
export type ModLocalizationsInput = z.input<typeof modLocalizationsInput>;

const playerNumber = z.tuple([z.number(), z.number()]);
const texts = z.array(z.string());
const authors = z.array(modAuthorInput).max(SCENARIO_LIMITS.authors);

/**
 * Keys must be unique for a reference by key to find one handout. The check sees the keys after
 * trimming: "a" and " a" give a set of 1 against a length of 2, so the list is refused. An empty
 * list passes.
 */
const handouts = z
  .array(modHandoutSchema)
  .max(SCENARIO_LIMITS.handouts)
  .refine((list) => new Set(list.map(({ key }) => key)).size === list.length);

/** An absent field keeps what is stored, null clears it. */
export const updateModInput = z.object({
  id: idSchema,
  title: z.string().min(1).optional(),
  alias: z.string().nullable().optional(),
  description: z.string().nullable().optional(),
  coverUrl: z.string().nullable().optional(),
  imageUrls: texts.nullable().optional(),
  playerNumber: playerNumber.optional(),
  languages: texts.nullable().optional(),
  handouts: handouts.optional(),
  gameSystemId: z.string().optional(),
  relatedLinks: z.array(relatedLinkSchema).nullable().optional(),
  modFiles: z.array(modFileInputSchema).optional(),
  tags: texts.nullable().optional(),
  originTitle: z.string().nullable().optional(),
  authors: authors.optional(),
  author: z.string().optional(),
  releaseDate: z.string().nullable().optional(),
  license: modLicenseInput.optional(),
  localizations: modLocalizationsInput.optional(),
});
export type UpdateModInput = z.input<typeof updateModInput>;

export const updateModData = updateModInput.omit({ id: true });
export type UpdateModData = z.input<typeof updateModData>;

/**
 * Optional fields here do not accept null, since a new scenario has no stored value to clear. A
 * form that uses null for an empty field must leave that field out when creating.
 */
export const createModInput = z.object({
  isForeign: z.boolean(),
  title: z.string().min(1, '请填写模组标题'),
  gameSystemId: z.string().min(1),
  playerNumber,
  modFiles: z.array(modFileInputSchema).optional(),
  authors: authors.optional(),
  author: z.string().optional(),
  originTitle: z.string().optional(),
  alias: z.string().optional(),
  description: z.string().optional(),
  coverUrl: z.string().optional(),
  imageUrls: texts.optional(),
  tags: texts.optional(),
  relatedLinks: z.array(relatedLinkSchema).optional(),
  languages: texts.optional(),
  releaseDate: z.string().optional(),
  license: modLicenseInput.optional(),
  localizations: modLocalizationsInput.optional(),
});
export type CreateModInput = z.input<typeof createModInput>;
