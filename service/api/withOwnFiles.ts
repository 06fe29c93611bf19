import { z } from 'zod';

/**
 * The real service's files lie behind https, and some schemas take nothing else. This one's lie on this
 * machine without it: they are let through, for inputs and outputs alike, and every other address is checked
 * as ever.
 */
export function withOwnFiles<Schema extends z.ZodType>(schema: Schema) {
  return z
    .custom<z.input<Schema>>()
    .transform((value) => replaceTexts(value, /^http(:\/\/(localhost|127\.0\.0\.1):\d+\/files\/)/, 'https$1'))
    .pipe(schema as z.ZodType<z.output<Schema>, Awaited<z.input<Schema>>>)
    .transform((value) =>
      replaceTexts(value, /^https(:\/\/(localhost|127\.0\.0\.1):\d+\/files\/)/, 'http$1'),
    );
}

function replaceTexts<Value>(value: Value, pattern: RegExp, replacement: string): Value;
function replaceTexts(value: unknown, pattern: RegExp, replacement: string): unknown {
  if (typeof value === 'string') return value.replace(pattern, replacement);
  if (Array.isArray(value)) return value.map((item) => replaceTexts(item, pattern, replacement));
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [key, replaceTexts(item, pattern, replacement)]),
  );
}
