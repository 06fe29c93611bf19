import { z } from 'zod';

// The type of a record is what a reader gets. The type of an input is what a caller sends, so fields with a
// default may be left out; whoever handles the call has them filled in (`z.output`).

/** Page-number paging: the first page is 1. */
export const paginationInput = z.object({
  cursor: z.number().min(1).default(1),
  pageSize: z.number().min(1).max(100).default(20),
});
export type PaginationInput = z.input<typeof paginationInput>;

export const offsetPaginationSchema = z.object({
  offset: z.number().min(0),
  limit: z.number().min(1).max(100),
});
export type OffsetPagination = z.infer<typeof offsetPaginationSchema>;

export function paginatedOutput<Item extends z.ZodType>(item: Item) {
  return z.object({
    data: z.array(item),
    totalCount: z.number(),
    // A number on the last page too; `hasNext` is what ends the paging.
    nextCursor: z.number(),
    pageSize: z.number(),
    hasNext: z.boolean(),
  });
}
export type PaginatedOutput<Item> = {
  data: Item[];
  totalCount: number;
  nextCursor: number;
  pageSize: number;
  hasNext: boolean;
};

export const sortDirection = z.union([z.literal(1), z.literal(-1)]);
export type SortDirection = z.infer<typeof sortDirection>;

export const sortInput = z.record(z.string(), sortDirection);
export type SortInput = z.input<typeof sortInput>;

export const uuidSchema = z.guid();

export const objectIdSchema = z.string().regex(/^[0-9a-f]{24}$/i, 'Invalid ObjectId format');

export const idSchema = z.string().min(1);

/** A switch that may arrive as a query text. */
export const booleanString = z.union([
  z.literal('true').transform(() => true),
  z.literal('false').transform(() => false),
  z.boolean(),
]);
export type BooleanString = z.infer<typeof booleanString>;

export const numericRangeFilter = z.object({
  $gte: z.number().optional(),
  $lte: z.number().optional(),
  $gt: z.number().optional(),
  $lt: z.number().optional(),
});
export type NumericRangeFilter = z.infer<typeof numericRangeFilter>;

export function successResponse<Data extends z.ZodType>(data: Data) {
  return z.object({ success: z.literal(true), code: z.number(), data });
}
export type SuccessResponse<Data> = { success: true; code: number; data: Data };

export const errorResponse = z.object({
  success: z.literal(false),
  code: z.number(),
  detail: z.string(),
});
export type ErrorResponse = z.infer<typeof errorResponse>;

export const dateSchema = z.union([z.date(), z.iso.datetime().transform((text) => new Date(text))]);

/** The older records: whatever converts to a date is one, except null, which would silently become 1970. */
export const coercedDate = z.preprocess(
  (value) => (typeof value === 'string' || typeof value === 'number' ? new Date(value) : value),
  z.date(),
);
