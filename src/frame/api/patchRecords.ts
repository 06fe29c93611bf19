/**
 * Changes some records of a cached answer, however deep they lie. What holds none of them stays the same object, so
 * that nothing else on screen is drawn again.
 */
export function patchRecords<Data, Item extends object>(
  data: Data,
  isMeant: (record: object) => record is Item,
  change: (record: Item) => Item,
): Data {
  return patched(data) as Data;

  function patched(value: unknown): unknown {
    if (Array.isArray(value)) {
      const items = value.map(patched);
      return items.some((item, index) => item !== value[index]) ? items : value;
    }
    if (!isPlainRecord(value)) return value;
    if (isMeant(value)) return change(value);
    const fields = Object.entries(value).map(([key, field]) => [key, patched(field)] as const);
    return fields.some(([key, field]) => field !== value[key]) ? Object.fromEntries(fields) : value;
  }
}

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
