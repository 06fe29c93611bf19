import { z } from 'zod';
import {
  booleanString,
  coercedDate,
  idSchema,
  numericRangeFilter,
  paginatedOutput,
  paginationInput,
  sortDirection,
} from './common';
import { modDetailSchema, modForEditSchema, modListItemSchema } from './modRecords';
import { MOD_SORT_KEYS } from './modSortKeys';

export * from './modRecords';
export * from './modSaveInputs';
export type { ModSortKeyValue } from './modSortKeys';

export const modSortKey = z.enum(MOD_SORT_KEYS);

export const modSortInput = z.object({
  releaseDate: sortDirection.optional(),
  rateCount: sortDirection.optional(),
  rateAvg: sortDirection.optional(),
  lastRateAt: sortDirection.optional(),
  lastEditAt: sortDirection.optional(),
  createdAt: sortDirection.optional(),
  updatedAt: sortDirection.optional(),
});
export type ModSortInput = z.input<typeof modSortInput>;

export const modFilterInput = z.object({
  origin: z.string().optional(),
  gameSystem: z.string().optional(),
  rateCount: numericRangeFilter.optional(),
  author: z.string().optional(),
  isForeign: booleanString.optional(),
});
export type ModFilterInput = z.input<typeof modFilterInput>;

// Older links and some browsers still name traditional Chinese by its region.
const contentLanguageInput = z.string().transform((code) => (code === 'zh-TW' ? 'zh-Hant' : code));

/** What narrows both the list and the dice's pick. */
export const modRandomInput = z.object({
  keyword: z.string().optional(),
  tags: z.array(z.string()).optional(),
  languages: z.array(contentLanguageInput).optional(),
  origins: z.array(z.string()).optional(),
  /** A scenario must carry every tag ("all") or any one of them ("in"). */
  tagsMode: z.enum(['all', 'in']).default('all'),
  minPlayer: z.number().optional(),
  maxPlayer: z.number().optional(),
  filter: modFilterInput.optional(),
});
export type ModRandomInput = z.input<typeof modRandomInput>;

export const modListInput = paginationInput.extend({
  ...modRandomInput.shape,
  sort: modSortInput.optional(),
  ids: z.array(z.string()).optional(),
});
export type ModListInput = z.input<typeof modListInput>;

const oneMod = z.object({ id: idSchema });

export const modDetailInput = oneMod;
export type ModDetailInput = z.input<typeof modDetailInput>;

export const modForEditInput = oneMod;
export type ModForEditInput = z.input<typeof modForEditInput>;

export const modRecommendInput = oneMod;
export type ModRecommendInput = z.input<typeof modRecommendInput>;

export const modRelatedInput = oneMod;
export type ModRelatedInput = z.input<typeof modRelatedInput>;

export const withdrawModInput = oneMod;
export type WithdrawModInput = z.input<typeof withdrawModInput>;

export const leaveModAuthorsInput = oneMod;
export type LeaveModAuthorsInput = z.input<typeof leaveModAuthorsInput>;

export const applyEditorInput = oneMod;
export type ApplyEditorInput = z.input<typeof applyEditorInput>;

export const invalidateModInput = oneMod;
export type InvalidateModInput = z.input<typeof invalidateModInput>;

export const delistModInput = oneMod;
export type DelistModInput = z.input<typeof delistModInput>;

export const cancelModMergeInput = oneMod;
export type CancelModMergeInput = z.input<typeof cancelModMergeInput>;

export const requestModMergeInput = oneMod.extend({ targetId: idSchema });
export type RequestModMergeInput = z.input<typeof requestModMergeInput>;

export const modFileClickInput = oneMod.extend({ fileName: z.string().min(1) });
export type ModFileClickInput = z.input<typeof modFileClickInput>;

export const modLinkClickInput = oneMod.extend({
  url: z.url().max(2048).regex(/^https?:\/\//i, 'Must be an http(s) URL'),
});
export type ModLinkClickInput = z.input<typeof modLinkClickInput>;

export const modRecordViewInput = oneMod.extend({
  visitorId: z.string().regex(/^[\w-]{1,64}$/),
  lng: z.string().max(8),
});
export type ModRecordViewInput = z.input<typeof modRecordViewInput>;

const wholeNumber = z.union([z.number(), z.string().trim().min(1).transform(Number)]);

export const modSitemapInput = z.object({
  offset: wholeNumber.pipe(z.int().min(0)).default(0),
  limit: wholeNumber.pipe(z.int().min(1).max(5000)).default(5000),
});
export type ModSitemapInput = z.input<typeof modSitemapInput>;

/** A value that the scenario filters can offer, with the number of scenarios that have it. */
export const modConfigCountItem = z.object({ _id: z.string(), count: z.number() });
export type ModConfigCountItem = z.infer<typeof modConfigCountItem>;

export const modConfigOutput = z.object({
  rules: z.array(modConfigCountItem),
  origins: z.array(modConfigCountItem),
  languages: z.array(modConfigCountItem),
});
export type ModConfigOutput = z.infer<typeof modConfigOutput>;

export const modListOutput = paginatedOutput(modListItemSchema);
export type ModListOutput = z.infer<typeof modListOutput>;

export const modHotOutput = modListOutput;
export type ModHotOutput = z.infer<typeof modHotOutput>;

export const modRecommendOutput = modListOutput;
export type ModRecommendOutput = z.infer<typeof modRecommendOutput>;

export const modRelatedOutput = z.array(modListItemSchema);
export type ModRelatedOutput = z.infer<typeof modRelatedOutput>;

export const modDetailOutput = modDetailSchema;
export type ModDetailOutput = z.infer<typeof modDetailOutput>;

export const createModOutput = modDetailSchema;
export type CreateModOutput = z.infer<typeof createModOutput>;

export const updateModOutput = modDetailSchema;
export type UpdateModOutput = z.infer<typeof updateModOutput>;

/** Null when no scenario matches. */
export const modRandomOutput = modDetailSchema.nullable();
export type ModRandomOutput = z.infer<typeof modRandomOutput>;

export const modForEditOutput = modForEditSchema;
export type ModForEditOutput = z.infer<typeof modForEditOutput>;

export const modActionOutput = z.object({ success: z.literal(true) });
export type ModActionOutput = z.infer<typeof modActionOutput>;

export const modSitemapOutput = z.object({
  totalCount: z.number(),
  items: z.array(z.object({ id: z.string(), updatedAt: coercedDate })),
});
export type ModSitemapOutput = z.infer<typeof modSitemapOutput>;
