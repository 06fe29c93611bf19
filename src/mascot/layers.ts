import type { CritterProps } from './Critter';
import type { DieProps } from './Die';
import type { MascotProps } from './Mascot';
import type { SparkProps } from './Spark';
import { crossOutline, dropOutline } from './outlines';

// A scene is a list of layers, the first at the back. The helpers below write one layer each, in the units of
// the scene's view box and painted by tokens (see paint.ts). A shape without tokens takes its group's paint.

export type Layer =
  | Shape<'rect', { x: number; y: number; width: number; height: number; rx: number }>
  | Shape<'circle', { cx: number; cy: number; r: number }>
  | Shape<'ellipse', { cx: number; cy: number; rx: number; ry: number }>
  | Shape<'path', { d: string }>
  | { kind: 'group'; paint: string; transform?: string; layers: Layer[] }
  | { kind: 'zz'; paint: string; layers: Layer[] }
  | { kind: 'mascot'; props: MascotProps }
  | { kind: 'die'; props: DieProps }
  | { kind: 'critter'; props: CritterProps }
  | { kind: 'spark'; props: SparkProps };

type Shape<Kind, Geometry> = { kind: Kind; paint: string; props: Geometry & Extras };

type Extras = { transform?: string; opacity?: number; strokeDasharray?: [dash: number, gap: number] };

type Point = [x: number, y: number];
type Size = [width: number, height: number];

export const rect = (
  paint: string,
  [x, y]: Point,
  [width, height]: Size,
  radius = 0,
  extras?: Extras,
): Layer => ({ kind: 'rect', paint, props: { x, y, width, height, rx: radius, ...extras } });

/** A rectangle with half circles for ends. */
export const pill = (paint: string, at: Point, size: Size) => rect(paint, at, size, size[1] / 2);

export const circle = (paint: string, [cx, cy]: Point, r: number): Layer => ({
  kind: 'circle',
  paint,
  props: { cx, cy, r },
});

export const ellipse = (paint: string, [cx, cy]: Point, [rx, ry]: Size): Layer => ({
  kind: 'ellipse',
  paint,
  props: { cx, cy, rx, ry },
});

export const path = (paint: string, d: string, extras?: Extras): Layer => ({
  kind: 'path',
  paint,
  props: { d, ...extras },
});

export const group = (
  layers: Layer[],
  { paint = '', transform }: { paint?: string; transform?: string },
): Layer => ({ kind: 'group', paint, transform, layers });

/** Moves a shape's own origin to a point and turns the shape about it, clockwise in degrees. */
export const placed = ([x, y]: Point, degrees: number) => `translate(${x} ${y}) rotate(${degrees})`;

export const turned = (degrees: number, [x, y]: Point) => `rotate(${degrees} ${x} ${y})`;

/** A drop with its tip at a point; its lower end is a half circle of radius r centred below at `y`. */
export const drop = (paint: string, [x, tip]: Point, y: number, r: number) =>
  path(paint, dropOutline(x, tip, y, r));

/** The three small ornaments of every sky. */
export const plus = ([x, y]: Point) => path('st3 thin', `M${x - 4} ${y}h8M${x} ${y - 4}v8`);
export const cross = ([x, y]: Point) => path('st3 thin', crossOutline(x, y, 6));
export const ring = (at: Point) => circle('st3 thin', at, 3);

/** What lies under the mascot's feet, and the broken line that ends every landscape. */
export const shadow = (x: number, halfWidth: number) => ellipse('shd', [x, 201], [halfWidth, 4]);
export const ground = (from: number, to: number) => path('sg', `M${from} 200H${to}`);

export const mascot = (props: MascotProps): Layer => ({ kind: 'mascot', props });
export const die = (props: DieProps): Layer => ({ kind: 'die', props });
export const critter = (props: CritterProps): Layer => ({ kind: 'critter', props });
export const spark = (props: SparkProps): Layer => ({ kind: 'spark', props });

/** Sleep letters, which rise and fade together. */
export const zz = (paint: string, layers: Layer[]): Layer => ({ kind: 'zz', paint, layers });
