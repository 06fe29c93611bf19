const LOOKS = {
  /** In the coming weeks. */
  soon: { month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' },
  full: { year: 'numeric', month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' },
} as const;

const formatters = new Map<string, Intl.DateTimeFormat>();

/** A day with its hour; nothing for a date that can't be read. */
export function formatMoment(value: string, look: keyof typeof LOOKS, locale: string): string {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  const key = `${locale} ${look}`;
  // Making a formatter takes far longer than using it.
  const formatter = formatters.get(key) ?? new Intl.DateTimeFormat(locale, LOOKS[look]);
  formatters.set(key, formatter);
  return formatter.format(date);
}
