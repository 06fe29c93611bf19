const formatters = new Map<string, Intl.DateTimeFormat>();

/** A calendar date such as "Jan 5, 2024"; nothing for a date that can't be read. */
export function formatDate(value: Date | number | string, locale = 'zh-CN'): string {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  let formatter = formatters.get(locale);
  if (!formatter) {
    // Making a formatter takes far longer than using it.
    formatter = new Intl.DateTimeFormat(locale, { year: 'numeric', month: 'short', day: 'numeric' });
    formatters.set(locale, formatter);
  }
  return formatter.format(date);
}
