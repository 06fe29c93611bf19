/** A colour at a chosen alpha. What is written neither as hexadecimal digits nor as rgb stays as it is. */
export function toRgba(color: string, alpha: number): string {
  const channels = rgbChannels(color.trim()) ?? hexChannels(color.trim());
  if (!channels) return color;
  return `rgba(${[...channels, Math.min(1, Math.max(0, alpha))].join(', ')})`;
}

function rgbChannels(color: string) {
  const parts = /^rgba?\((.*)\)$/i.exec(color)?.[1]?.split(',');
  return parts && [0, 1, 2].map((index) => Number(parts[index] ?? 0));
}

function hexChannels(color: string) {
  if (!color.startsWith('#')) return undefined;
  const digits = color.length === 4 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1, 7);
  const pairs = /^([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(digits)?.slice(1);
  return pairs?.map((pair) => parseInt(pair, 16));
}
