import { decode } from 'blurhash';
import { blurhashOf } from '@/platform/blurhashOf';
import { FILE_ORIGIN } from '@/platform/config';
import type { Pixel } from './Pixel';

/** Rows and columns of the colours that are read from a cover. */
export const COVER_GRID = 24;

/** A cover as a small blurred picture, row by row. Null where the image has no hash. */
export async function coverPixels(url: string): Promise<Pixel[][] | null> {
  const hash = await blurhashOf(thumbnail(url));
  return hash ? decodeBlurhash(hash, COVER_GRID, COVER_GRID) : null;
}

export function decodeBlurhash(hash: string, width: number, height: number): Pixel[][] {
  const values = decode(hash, width, height);
  const pixel = (start: number): Pixel => [values[start]!, values[start + 1]!, values[start + 2]!];
  return Array.from({ length: height }, (_, row) =>
    Array.from({ length: width }, (_, column) => pixel(4 * (row * width + column))),
  );
}

/** Our own file host cuts and shrinks pictures; others know no such wish. */
export const thumbnail = (url: string) =>
  url.startsWith(`${FILE_ORIGIN}/`) ? `${url.split('?')[0]}?width=96&height=96&fit=cover` : url;
