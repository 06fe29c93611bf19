/*
 * Defines the shape of a notice and the inputs and outputs for listing, reading, creating and
 * updating it. The requests for one notice find it by `uniqueName`, not by `id`. The list output
 * wraps the same record that the detail returns, so a field added to the record shows up in both.
 */
import { z } from 'zod';
import { coercedDate, paginatedOutput, paginationInput } from './common';

/** A page of site text, known in links by its `uniqueName`. */
export const noticeSchema = z.object({
  id: z.string(),
  uniqueName: z.string(),
  title: z.string(),
  content: z.string(),
  isPublic: z.boolean(),
  createdAt: coercedDate,
  updatedAt: coercedDate,
});
export type Notice = z.infer<typeof noticeSchema>;

export const noticeListInput = paginationInput;
export type NoticeListInput = z.input<typeof noticeListInput>;

export const noticeDetailInput = z.object({ uniqueName: z.string().min(1) });
export type NoticeDetailInput = z.input<typeof noticeDetailInput>;

export const noticeCreateInput = z.object({
  uniqueName: z.string().min(1).max(255),
  title: z.string().min(1).max(500),
  content: z.string(),
  isPublic: z.boolean().optional(),
});
export type NoticeCreateInput = z.input<typeof noticeCreateInput>;

/**
 * `uniqueName` says which notice is meant, and there is no second field for a new name, so this
 * input cannot express a rename. `content` may be emptied with '', but a title that is given needs
 * 1 to 500 characters.
 */
export const noticeUpdateInput = z.object({
  uniqueName: z.string().min(1),
  title: z.string().min(1).max(500).optional(),
  content: z.string().optional(),
  isPublic: z.boolean().optional(),
});
export type NoticeUpdateInput = z.input<typeof noticeUpdateInput>;

export const noticeListOutput = paginatedOutput(noticeSchema);
export type NoticeListOutput = z.infer<typeof noticeListOutput>;

export const noticeDetailOutput = noticeSchema;
export type NoticeDetailOutput = z.infer<typeof noticeDetailOutput>;

export const noticeSuccessOutput = z.object({ success: z.literal(true) });
export type NoticeSuccessOutput = z.infer<typeof noticeSuccessOutput>;
