type Point = [x: number, y: number];
type Segment = [from: Point, control1: Point, control2: Point, to: Point];

/** The right wing, in the mascot's own units. */
const SEGMENTS: Segment[] = [
  [[158, 82], [182, 80], [190, 86], [192, 104]],
  [[192, 104], [192, 112], [176, 110], [168, 103]],
  [[168, 103], [172, 107], [173, 112], [169, 112]],
  [[169, 112], [165, 112], [160, 108], [158, 104]],
];

export const WING_OUTLINE = `M158 82${SEGMENTS.map(([, ...points]) => `C${points.flat().join(' ')}`).join('')}Z`;

/** Where a wing turned by some degrees about its root swings: on the side of its outline that meets the body. */
export function wavePivot(degrees: number): Point {
  const outline = SEGMENTS.flatMap((segment) => SAMPLES.map((t) => turn(pointAt(segment, t), degrees)));
  const xs = outline.map(([x]) => x);
  const ys = outline.map(([, y]) => y);
  const top = Math.min(...ys);
  return [Math.min(...xs), top + (Math.max(...ys) - top) / 5];
}

const SAMPLES = Array.from({ length: 21 }, (_, index) => index / 20);

function pointAt([from, control1, control2, to]: Segment, t: number): Point {
  const u = 1 - t;
  const along = (axis: 0 | 1) =>
    u ** 3 * from[axis] + 3 * u * u * t * control1[axis] + 3 * u * t * t * control2[axis] + t ** 3 * to[axis];
  return [along(0), along(1)];
}

function turn([x, y]: Point, degrees: number): Point {
  const c = Math.cos((degrees * Math.PI) / 180);
  const s = Math.sin((degrees * Math.PI) / 180);
  return [158 + c * (x - 158) - s * (y - 88), 88 + s * (x - 158) + c * (y - 88)];
}
