import { PICTURE_FOLDER } from '../data/pictureUrl';
import { canvasFor } from './drawPicture';

/**
 * A drawn picture as small pixels, since phones can't read the colours of an SVG: its sky and its ground, without
 * what stands there. Null for any other address.
 */
export async function paintThumbnail(url: URL): Promise<ArrayBuffer | null> {
  const canvas = url.pathname.startsWith(`/${PICTURE_FOLDER}/`) ? canvasFor(url) : null;
  const [width, height] = ['width', 'height'].map((name) => Number(url.searchParams.get(name))) as [number, number];
  if (!canvas || !isSmall(width) || !isSmall(height)) return null;

  const { hue } = canvas;
  const rows = Array.from({ length: height }, (_, y) => {
    const depth = (y + 0.5) / height;
    return depth < 0.55
      ? rgb(hue + 50 + 40 * depth, 0.45 + 0.25 * depth, 0.34 + 0.44 * depth)
      : rgb(hue + 14, 0.38, 0.52 - 0.4 * depth);
  });
  const data = Uint8Array.from(rows.flatMap((colour) => Array.from({ length: width }, () => [...colour, 255]).flat()));
  const { default: Jimp } = await import('jimp-compact');
  return new Uint8Array(await new Jimp({ data, width, height }).getBufferAsync('image/png')).buffer;
}

const isSmall = (length: number) => Number.isInteger(length) && length > 0 && length <= 512;

/** From hue in degrees, saturation and lightness up to 1. */
function rgb(hue: number, saturation: number, lightness: number): [number, number, number] {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const place = (offset + hue / 30) % 12;
    return Math.round(255 * (lightness - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1))));
  };
  return [channel(0), channel(8), channel(4)];
}
