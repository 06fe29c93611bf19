/** In the order in which screens offer them. */
export const MOD_SORT_KEYS = [
  'releaseDate',
  'rateCount',
  'rateAvg',
  'lastRateAt',
  'lastEditAt',
  'createdAt',
  'updatedAt',
] as const;
export type ModSortKeyValue = (typeof MOD_SORT_KEYS)[number];
