/** Compares the fields of `values` one by one; lists and records count as changed when they are new ones. */
export function hasChanges(values: object, initial: object) {
  const before = initial as Record<string, unknown>;
  return Object.entries(values).some(([field, value]) => value !== before[field]);
}

export function hasAnyInput(fields: Record<string, string>) {
  return Object.values(fields).some((text) => text.length > 0);
}
