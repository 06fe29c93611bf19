const UNITS = ['B', 'KB', 'MB', 'GB'];

/** "976.56 KB". The unit is chosen before rounding, so just under a megabyte reads "1024 KB". */
export function fileSizeText(bytes: number): string {
  const exponent = Math.min(UNITS.length - 1, Math.floor(Math.log2(bytes) / 10));
  return `${Number((bytes / 1024 ** exponent).toFixed(2))} ${UNITS[exponent]}`;
}
