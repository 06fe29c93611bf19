const MEGABYTE = 1024 * 1024;

/** "1.5 MB", as the language writes it. */
export function formatFileSize(locale: string, bytes: number): string {
  const isLarge = bytes >= MEGABYTE;
  return new Intl.NumberFormat(locale, {
    style: 'unit',
    unit: isLarge ? 'megabyte' : 'kilobyte',
    unitDisplay: 'short',
    maximumFractionDigits: 1,
  }).format(bytes / (isLarge ? MEGABYTE : 1024));
}
