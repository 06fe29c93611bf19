import { PICTURE_FOLDER, PICTURE_SIZES, type PictureKind } from '../data/pictureUrl';
import { createSample, type Sample } from '../data/sample';

/** Draws the picture that an address of the sample data names; none for any other address. */
export function drawPicture(url: URL): string | null {
  const canvas = canvasFor(url);
  if (!canvas) return null;
  const { kind, width, height } = canvas;
  const { searchParams } = url;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice"
  width="${Number(searchParams.get('width')) || width}" height="${Number(searchParams.get('height')) || height}">
${DRAWINGS[kind](canvas)}
</svg>`;
}

export function canvasFor({ pathname }: URL): (Canvas & { kind: PictureKind }) | null {
  const [kind, name] = pathname.slice(PICTURE_FOLDER.length + 2).split('/');
  if (!name || !isPictureKind(kind)) return null;
  const [width, height] = PICTURE_SIZES[kind];
  const [subject = '', colour] = name.replace('.svg', '').split('~');
  const sample = createSample(subject, '');
  // Covers say which colour they want, so that neighbours differ.
  return { kind, sample, hue: Number(colour ?? sample.number(0, 359)), width, height };
}

const isPictureKind = (kind: string | undefined): kind is PictureKind =>
  kind !== undefined && Object.hasOwn(PICTURE_SIZES, kind);

interface Canvas {
  sample: Sample;
  hue: number;
  width: number;
  height: number;
}

/** A canvas on which the moon already stands. */
interface Night extends Canvas {
  isMoonLeft: boolean;
}

const DRAWINGS: Record<PictureKind, (canvas: Canvas) => string> = {
  avatar: creature,
  cover: scene,
  banner: scene,
  wide: scene,
  square: scene,
  pendant: wreath,
};

/** Something before a low moon, in the colours of some hour of the day. */
function scene(canvas: Canvas) {
  const { sample, hue, width, height } = canvas;
  const [across, y, radius] = [
    sample.number(width * -0.2, width * 0.2),
    sample.number(height * 0.25, height * 0.4),
    sample.number(height * 0.05, height * 0.12),
  ];
  const isMoonLeft = across < 0;
  // Never in the middle, which is left to what stands before it.
  const x = width / 2 + across + width * (isMoonLeft ? -0.08 : 0.08);
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="hsl(${hue + 50} 45% 34%)"/><stop offset="1" stop-color="hsl(${hue + 90} 70% 78%)"/></linearGradient>
<rect width="${width}" height="${height}" fill="url(#sky)"/>
<circle cx="${x}" cy="${y}" r="${radius}" fill="hsl(${hue + 40} 90% 90%)"/>
${sample.pick([hills, hills, forest, town, tower, waves])({ ...canvas, isMoonLeft })}`;
}

const shade = (hue: number, depth: number) => `hsl(${hue + depth * 14} 38% ${34 - depth * 9}%)`;

function hills({ sample, hue, width, height }: Canvas) {
  const layers = [0.5, 0.64, 0.78].map((top, depth) => {
    const points = Array.from(
      { length: 7 },
      (_, step) => `${(step * width) / 6},${height * top + sample.number(-height * 0.07, height * 0.07)}`,
    );
    return `<polygon fill="${shade(hue, depth)}" points="0,${height} ${points.join(' ')} ${width},${height}"/>`;
  });
  return layers.join('\n');
}

function forest({ sample, hue, width, height }: Canvas) {
  const rows = [0.42, 0.56, 0.7].map((top, depth) => {
    const trees = Array.from({ length: 9 }, (_, index) => {
      const [x, tip] = [(index * width) / 8, height * (top + sample.number(-9, 9) / 100)];
      return `M${x - width / 11},${height} L${x},${tip} L${x + width / 11},${height}`;
    });
    return `<path fill="${shade(hue, depth)}" d="${trees.join(' ')}Z"/>`;
  });
  return rows.join('\n');
}

/** Some of its windows are lit. */
function town({ sample, hue, width, height }: Canvas) {
  const house = width / 6;
  const houses = Array.from({ length: 6 }, (_, index) => {
    const top = height * (sample.number(45, 72) / 100);
    const windows = Array.from({ length: 6 }, (_window, n) => {
      const [x, y] = [
        index * house + house * (n % 2 ? 0.6 : 0.2),
        top + height * (0.05 + Math.floor(n / 2) * 0.09),
      ];
      return sample.chance(0.4)
        ? `<rect x="${x}" y="${y}" width="${house * 0.2}" height="${height * 0.045}" fill="hsl(${hue + 40} 95% 78%)"/>`
        : '';
    });
    return `<rect x="${index * house}" y="${top}" width="${house + 1}" height="${height}" fill="${shade(hue, index % 3)}"/>${windows.join('')}`;
  });
  return houses.join('\n');
}

/** A lighthouse on its rock, clear of the moon and shining away from it. */
function tower({ sample, hue, width, height, isMoonLeft }: Night) {
  const unit = Math.min(width, height) / 20;
  const [away, edge] = isMoonLeft ? [1, width] : [-1, 0];
  const [x, top] = [width * (0.5 + (away * sample.number(12, 20)) / 100), height * 0.42];
  const lamp = top - unit;
  const light = `hsl(${hue + 40} 95% 85%)`;
  const dark = shade(hue, 2);
  return `<linearGradient id="bands" x2="0" y2=".3" spreadMethod="repeat"><stop offset=".5" stop-color="${shade(hue, 1)}"/><stop offset=".5" stop-color="hsl(${hue + 30} 45% 74%)"/></linearGradient>
<polygon fill="${light}" opacity=".3" points="${x},${lamp} ${edge},${lamp - height * 0.16} ${edge},${lamp + height * 0.08}"/>
<circle cx="${x}" cy="${lamp}" r="${unit * 2.6}" fill="${light}" opacity=".35"/>
<polygon fill="url(#bands)" points="${x - unit},${top} ${x + unit},${top} ${x + unit * 1.8},${height} ${x - unit * 1.8},${height}"/>
<rect x="${x - unit * 0.8}" y="${top - unit * 1.8}" width="${unit * 1.6}" height="${unit * 1.8}" fill="${light}"/>
<path fill="${dark}" d="M${x - unit * 1.5},${top} h${unit * 3} v${unit * 0.4} h${-unit * 3}Z M${x - unit * 1.2},${top - unit * 1.8} h${unit * 2.4} L${x},${top - unit * 3.2}Z"/>
<ellipse cx="${x}" cy="${height}" rx="${width * 0.8}" ry="${height * 0.16}" fill="${dark}"/>`;
}

function waves({ sample, hue, width, height }: Canvas) {
  const rows = [0.55, 0.67, 0.79, 0.91].map((top, depth) => {
    const start = -sample.number(0, width / 3);
    const crests = Array.from({ length: 5 }, () => `q${width / 6},${-height * 0.09} ${width / 3},0`);
    return `<path fill="${shade(hue, depth * 0.8)}" d="M${start},${height * top} ${crests.join(' ')} V${height} H0Z"/>`;
  });
  return rows.join('\n');
}

/** Somebody round with two eyes. */
function creature({ sample, hue, width, height }: Canvas) {
  const body = sample.number(110, 150);
  const gap = sample.number(30, 55);
  const eye = sample.number(11, 17);
  const eyes = [-gap, gap].map(
    (x) => `<circle cx="${width / 2 + x}" cy="${height * 0.56}" r="${eye}" fill="hsl(${hue} 40% 15%)"/>`,
  );
  return `<rect width="${width}" height="${height}" fill="hsl(${hue} 60% 82%)"/>
<rect x="${width / 2 - body}" y="${height * 0.32}" width="${body * 2}" height="${height}" rx="${sample.number(60, body)}" fill="hsl(${hue + sample.pick([30, 150, 180])} 50% 58%)"/>
${eyes.join('\n')}`;
}

/** A ring of leaves that leaves the avatar inside it free. */
function wreath({ hue, width, height }: Canvas) {
  const leaves = Array.from(
    { length: 24 },
    (_, index) =>
      `<ellipse cx="${width / 2}" cy="26" rx="17" ry="25" fill="hsl(${hue + (index % 3) * 18} 55% 55%)" transform="rotate(${index * 15} ${width / 2} ${height / 2})"/>`,
  );
  return leaves.join('\n');
}
