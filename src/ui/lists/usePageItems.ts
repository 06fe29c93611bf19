import { useMemo } from 'react';

/** Where the next page begins; nothing after the last one. Numbered pages say so by `hasNext`, others by null. */
export function nextPage<Cursor extends number | string>(page: { nextCursor: Cursor | null; hasNext?: boolean }) {
  return page.hasNext === false ? undefined : (page.nextCursor ?? undefined);
}

/** For pages that are asked for by their number. */
export const NUMBERED_PAGES = { initialCursor: 1, getNextPageParam: nextPage };

/** The older kinds of records are told apart by `_id`, the newer ones by `id`. */
export type Identified = { _id: string } | { id: string };

export const idOf = (record: Identified) => ('_id' in record ? record._id : record.id);

/** The items of all loaded pages as one list. */
export function usePageItems<Item>(
  loaded: { pages: readonly { data: readonly Item[] }[] } | undefined,
  keyOf: (item: Item) => string,
): Item[] {
  // By hand: the compiler passes over a hook that calls no other.
  return useMemo(() => joinPages(loaded?.pages ?? [], keyOf), [loaded?.pages, keyOf]);
}

/** What was added while somebody read on pushes rows to the next page, where they would come up again. */
export function joinPages<Item>(pages: readonly { data: readonly Item[] }[], keyOf: (item: Item) => string): Item[] {
  const known = new Set<string>();
  return pages
    .flatMap((page) => page.data)
    .filter((item) => {
      const key = keyOf(item);
      if (known.has(key)) return false;
      known.add(key);
      return true;
    });
}
