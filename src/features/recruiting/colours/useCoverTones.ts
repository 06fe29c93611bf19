import { useQuery } from '@tanstack/react-query';
import { type CardPalette, DEFAULT_PALETTE, paletteFromPixels } from './cardPalette';
import { COVER_GRID, coverPixels } from './coverPixels';
import type { Pixel } from './Pixel';

export interface CoverTones {
  palette: CardPalette;
  /** The colours in a part of the cover, given in shares of its sides. None until they are known. */
  region: (x: number, y: number, width: number, height: number) => Pixel[];
}

/** What a card takes from the cover: until that has been read, and where it can't be, the same colours for all. */
export function useCoverTones(coverUrl: string | null | undefined): CoverTones {
  const { data: grid } = useQuery({
    queryKey: ['recruit-cover-pixels', coverUrl],
    queryFn: () => coverPixels(coverUrl!),
    enabled: !!coverUrl,
    staleTime: Infinity,
  });
  return tonesOf(grid);
}

export function tonesOf(grid: Pixel[][] | null | undefined): CoverTones {
  if (!grid) return { palette: DEFAULT_PALETTE, region: () => [] };
  return {
    palette: paletteFromPixels(grid.flat()),
    region: (x, y, width, height) => part(grid, y, height).flatMap((row) => part(row, x, width)),
  };
}

function part<Item>(items: Item[], start: number, length: number) {
  const first = Math.floor(COVER_GRID * start);
  return items.slice(first, first + Math.max(1, Math.ceil(COVER_GRID * length)));
}
