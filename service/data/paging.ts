import type { PaginatedOutput } from '@/contract/common';

/** One page by number. `view` runs for the rows of that page only. */
export function page<Row, Item>(
  rows: readonly Row[],
  { cursor, pageSize }: { cursor: number; pageSize: number },
  view: (row: Row) => Item,
): PaginatedOutput<Item> {
  const end = cursor * pageSize;
  return {
    data: rows.slice(end - pageSize, end).map(view),
    totalCount: rows.length,
    nextCursor: cursor + 1,
    pageSize,
    hasNext: end < rows.length,
  };
}

interface Dated {
  id: string;
  createdAt: Date;
}

/**
 * One page by an opaque cursor, newest first. The cursor names a place in time, not a row number, so it stays
 * right when rows are added on top, and when the row it was made from is deleted.
 */
export function cursorPage<Row extends Dated, Item>(
  rows: readonly Row[],
  { cursor, limit }: { cursor?: string | null; limit: number },
  view: (row: Row) => Item,
): { data: Item[]; nextCursor: string | null } {
  const sorted = rows
    .map((row) => ({ row, place: placeOf(row) }))
    .toSorted((a, b) => (a.place < b.place ? 1 : -1));
  const rest = cursor ? sorted.filter(({ place }) => place < cursor) : sorted;
  const shown = rest.slice(0, limit);
  return {
    data: shown.map(({ row }) => view(row)),
    nextCursor: rest.length > limit ? (shown.at(-1)?.place ?? null) : null,
  };
}

const placeOf = ({ createdAt, id }: Dated) => `${createdAt.toISOString()}_${id}`;
