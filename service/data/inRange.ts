import type { NumericRangeFilter } from '@/contract/common';

export function inRange(
  value: number,
  { $gt = -Infinity, $gte = -Infinity, $lt = Infinity, $lte = Infinity }: NumericRangeFilter = {},
) {
  return value > $gt && value >= $gte && value < $lt && value <= $lte;
}
