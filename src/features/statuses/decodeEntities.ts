const NAMED: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };

/** Turns `&lt;` and `&#x1f600;` into what they stand for, once. What stands for nothing stays as it is written. */
export function decodeEntities(text: string): string {
  return text.replace(/&(?:#(x[\da-f]+|\d+)|(\w+));/gi, (written, code: string | undefined, name = '') => {
    if (!code) return Object.hasOwn(NAMED, name) ? NAMED[name]! : written;
    const point = code.startsWith('x') ? parseInt(code.slice(1), 16) : parseInt(code, 10);
    return point <= 0x10ffff ? String.fromCodePoint(point) : written;
  });
}
