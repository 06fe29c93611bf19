import { PICTURE_FOLDER, PICTURE_SIZES, type PictureKind } from '../data/pictureUrl';
import { createSample, type Sample } from '../data/sample';

/** Draws the picture that an address of the sample data names; none for any other address. */
export function drawPicture({ pathname, searchParams }: URL): string | null {
  const [kind, name] = pathname.slice(PICTURE_FOLDER.length + 2).split('/');
  if (!name || !isPictureKind(kind)) return null;
  const [width, height] = PICTURE_SIZES[kind];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice"
  width="${Number(searchParams.get('width')) || width}" height="${Number(searchParams.get('height')) || height}">
${DRAWINGS[kind](createSample(name, ''), width, height)}
</svg>`;
}

const isPictureKind = (kind: string | undefined): kind is PictureKind => kind !== undefined && Object.hasOwn(PICTURE_SIZES, kind);

type Drawing = (sample: Sample, width: number, height: number) => string;

const DRAWINGS: Record<PictureKind, Drawing> = {
  avatar: creature,
  cover: landscape,
  banner: landscape,
  wide: landscape,
  square: landscape,
  pendant: wreath,
};

/** Hills before a low moon, in the colours of some hour of the day. */
function landscape(sample: Sample, width: number, height: number) {
  const hue = sample.number(0, 359);
  const hills = [0.5, 0.64, 0.78].map((top, index) => {
    const points = Array.from({ length: 7 }, (_, step) => `${(step * width) / 6},${height * top + sample.number(-height * 0.07, height * 0.07)}`);
    return `<polygon fill="hsl(${hue + index * 14} 38% ${34 - index * 9}%)" points="0,${height} ${points.join(' ')} ${width},${height}"/>`;
  });
  const [x, y, radius] = [sample.number(width * 0.2, width * 0.8), sample.number(height * 0.15, height * 0.4), sample.number(height * 0.05, height * 0.12)];
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="hsl(${hue + 50} 45% 34%)"/><stop offset="1" stop-color="hsl(${hue + 90} 70% 78%)"/></linearGradient>
<rect width="${width}" height="${height}" fill="url(#sky)"/>
<circle cx="${x}" cy="${y}" r="${radius}" fill="hsl(${hue + 40} 90% 90%)"/>
${hills.join('\n')}`;
}

/** Somebody round with two eyes. */
function creature(sample: Sample, width: number, height: number) {
  const hue = sample.number(0, 359);
  const body = sample.number(110, 150);
  const gap = sample.number(30, 55);
  const eye = sample.number(11, 17);
  const eyes = [-gap, gap].map((x) => `<circle cx="${width / 2 + x}" cy="${height * 0.56}" r="${eye}" fill="hsl(${hue} 40% 15%)"/>`);
  return `<rect width="${width}" height="${height}" fill="hsl(${hue} 60% 82%)"/>
<rect x="${width / 2 - body}" y="${height * 0.32}" width="${body * 2}" height="${height}" rx="${sample.number(60, body)}" fill="hsl(${hue + sample.pick([30, 150, 180])} 50% 58%)"/>
${eyes.join('\n')}`;
}

/** A ring of leaves that leaves the avatar inside it free. */
function wreath(sample: Sample, width: number, height: number) {
  const hue = sample.number(60, 340);
  const leaves = Array.from({ length: 24 }, (_, index) => `<ellipse cx="${width / 2}" cy="26" rx="17" ry="25" fill="hsl(${hue + (index % 3) * 18} 55% 55%)" transform="rotate(${index * 15} ${width / 2} ${height / 2})"/>`);
  return leaves.join('\n');
}
