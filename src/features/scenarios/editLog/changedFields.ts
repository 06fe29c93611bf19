type Snapshot = Record<string, unknown>;

/** What an entry holds of before or after. Anything but an object tells of no field. */
export function asSnapshot(value: unknown): Snapshot {
  return typeof value === 'object' && value !== null ? (value as Snapshot) : {};
}

/** The names of the fields that differ, in the order of the two snapshots. Absent and null are not the same. */
export function changedFields(before: Snapshot, after: Snapshot): string[] {
  const keys = new Set([...Object.keys(before), ...Object.keys(after)]);
  return [...keys].filter((key) => JSON.stringify(before[key]) !== JSON.stringify(after[key]));
}

/** A field's value for people to read. */
export function valueText(value: unknown): string {
  if (value === null || value === undefined || value === '') return '—';
  if (typeof value === 'string') return value;
  if (Array.isArray(value) && value.every(isPrimitive)) return value.map((item) => item ?? '').join(', ');
  return JSON.stringify(value, null, 2);
}

const isPrimitive = (value: unknown) => value === null || typeof value !== 'object';
