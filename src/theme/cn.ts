import { twMerge, type ClassNameValue } from 'tailwind-merge';

type ClassMap = Record<string, unknown>;
type ClassValue = ClassNameValue | ClassMap | ClassValue[];

/** Joins class lists; of two classes for the same property the later one stays. */
export function cn(...values: ClassValue[]) {
  return twMerge(...values.map(flatten));
}

function flatten(value: ClassValue): ClassNameValue {
  if (Array.isArray(value)) return value.map(flatten);
  if (typeof value === 'object' && value !== null) {
    return Object.keys(value).filter((name) => (value as ClassMap)[name] === true);
  }
  return value;
}
