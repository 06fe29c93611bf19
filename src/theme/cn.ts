import { createTV } from 'tailwind-variants';
import { extendTailwindMerge, type ClassNameValue } from 'tailwind-merge';

type ClassMap = Record<string, unknown>;
export type ClassValue = ClassNameValue | ClassMap | ClassValue[];

const merge = extendTailwindMerge({});

/** Joins class lists; of two classes for the same property the later one stays. */
export function cn(...values: ClassValue[]) {
  return merge(...values.map(flatten));
}

/** Variant tables that merge their classes by the same rule. */
export const tv = createTV({ twMerge: merge } as never);

function flatten(value: ClassValue): ClassNameValue {
  if (Array.isArray(value)) return value.map(flatten);
  if (typeof value === 'object' && value !== null) {
    return Object.keys(value).filter((name) => (value as ClassMap)[name] === true);
  }
  return value;
}
