/*
 * Pins the shared schemas at the values that just pass or just fail: dates, paging, switches, sort
 * directions and object ids. Where bad values are filtered through `accepts`, a failure lists
 * those that slipped through.
 */
import type { z } from 'zod';
import { booleanString, coercedDate, objectIdSchema, paginationInput, sortDirection } from './common';

const accepts = (schema: z.ZodType, value: unknown) => schema.safeParse(value).success;

test('null and nonsense are no dates', () => {
  const date = new Date('2026-03-01T12:00:00Z');
  for (const value of [date, date.toISOString(), date.getTime()]) {
    expect(coercedDate.parse(value)).toEqual(date);
  }
  // Converting null would give the start of 1970, so it must reach `z.date()` as it is and fail.
  // '' and 'soon' become invalid dates, and true is not converted.
  const others = [null, undefined, '', 'soon', Number.NaN, true];
  expect(others.filter((value) => accepts(coercedDate, value))).toEqual([]);
  // `nullable` answers null itself, before the conversion sees it.
  expect(coercedDate.nullable().parse(null)).toBeNull();
});

test('pages are numbered from 1 and hold at most 100 rows', () => {
  expect(paginationInput.parse({})).toEqual({ cursor: 1, pageSize: 20 });
  expect(accepts(paginationInput, { pageSize: 100 })).toBe(true);
  for (const input of [{ cursor: 0 }, { pageSize: 0 }, { pageSize: 101 }, { cursor: null }]) {
    expect(accepts(paginationInput, input)).toBe(false);
  }
});

test('only the exact words are switches, only the numbers are directions', () => {
  expect(['true', 'false', false].map((value) => booleanString.parse(value))).toEqual([true, false, false]);
  expect(['True', '1', '', 0, null].filter((value) => accepts(booleanString, value))).toEqual([]);
  expect([1, -1, 0, 2, '1', '-1'].filter((value) => accepts(sortDirection, value))).toEqual([1, -1]);
});

test('an object id is 24 hexadecimal digits', () => {
  expect(accepts(objectIdSchema, '0123456789abcdefABCDEF01')).toBe(true);
  // The last one ends in a line break, which `$` without the m flag does not overlook.
  for (const id of ['0'.repeat(23), '0'.repeat(25), `${'0'.repeat(23)}g`, `${'0'.repeat(24)}\n`]) {
    expect(objectIdSchema.safeParse(id).error?.issues[0]?.message).toBe('Invalid ObjectId format');
  }
});
