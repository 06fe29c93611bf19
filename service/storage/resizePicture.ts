/** What the resizer can read and write again without loss of movement. */
const STILL = ['image/jpeg', 'image/png'];

/** An uploaded picture in the size that its address asks for: cut to fill it, or fitted into it, but never enlarged. */
export async function resizePicture(content: ArrayBuffer, type: string, query: URLSearchParams): Promise<ArrayBuffer> {
  const [width, height] = [Number(query.get('width')), Number(query.get('height'))];
  if (!(width > 0 && height > 0) || !STILL.includes(type)) return content;
  // Half a megabyte that most runs never need.
  const { default: Jimp } = await import('jimp-compact');
  const picture = await Jimp.read(Buffer.from(content)).catch(() => null);
  // Whatever claims to be a picture and isn't comes back as it was sent.
  if (!picture) return content;
  const isCut = query.get('fit') === 'cover';
  if (!isCut && picture.bitmap.width <= width && picture.bitmap.height <= height) return content;
  const resized = isCut ? picture.cover(width, height) : picture.scaleToFit(width, height);
  return new Uint8Array(await resized.getBufferAsync(type)).buffer;
}
