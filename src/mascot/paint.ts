/*
 * Turns token strings into SVG paint props for one palette. The rule table is built once per
 * palette; each call then picks the rules its tokens name and merges them in table order, so a
 * later rule overrides an earlier one. Tokens without a rule add nothing.
 */
import type { ScenePalette } from './palettes';

export type PaintProps = {
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeLinecap?: 'round';
  strokeLinejoin?: 'round';
  strokeDasharray?: [dash: number, gap: number];
};

/** Turns a shape's tokens, such as "wht edge", into its fill and stroke. */
export type Paint = (tokens: string) => PaintProps;

export function paintWith(palette: ScenePalette): Paint {
  const rules = rulesOf(palette);
  return (tokens) => {
    const names = new Set(tokens.split(' '));
    // A stroke colour brings in the 'stroked' rule, which sits below the plain fills: 'thick sacc
    // acc' first gets the yellow fill of 'acc', then fill 'none' from 'stroked', then width 5.
    if (STROKES.some((stroke) => names.has(stroke))) names.add('stroked');
    return Object.assign({}, ...rules.filter(([name]) => names.has(name)).map(([, props]) => props));
  };
}

/**
 * A new stroke colour has to be listed here too, or its shapes keep their fill and miss the round
 * ends. 'edge' stays out because it outlines a filled shape.
 */
const STROKES = ['st3', 'st4', 'st5', 'sacc', 'stent', 'stentl'];

/**
 * Without the const assertion both values widen to string and no longer fit PaintProps.
 */
const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Their order decides which of two rules wins, whatever the order of the tokens. */
const rulesOf = (palette: ScenePalette): [token: string, props: PaintProps][] => [
  ['t1', { fill: palette.t1 }],
  ['t2', { fill: palette.t2 }],
  ['t2b', { fill: palette.t2b }],
  ['t3', { fill: palette.t3 }],
  ['t4', { fill: palette.t4 }],
  ['t5', { fill: palette.t5 }],
  ['wht', { fill: palette.paper }],
  ['acc', { fill: '#f5c842' }],
  ['accd', { fill: '#d9a92c' }],
  ['tent', { fill: '#8285e8' }],
  ['tentl', { fill: '#b7b9f4' }],
  ['edge', { stroke: palette.t3, strokeWidth: 1.5 }],
  ['shd', { fill: palette.shadow }],
  ['sg', { stroke: palette.ground, strokeWidth: 3, strokeLinecap: 'round' }],
  ['st3', { stroke: palette.t3 }],
  ['st4', { stroke: palette.t4 }],
  ['st5', { stroke: palette.t5 }],
  ['sacc', { stroke: '#f5c842' }],
  ['stent', { stroke: '#8285e8' }],
  ['stentl', { stroke: '#b7b9f4' }],
  ['stroked', { fill: 'none', ...ROUND }],
  ['nofill', { fill: 'none' }],
  ['thin', { strokeWidth: 1.6 }],
  ['mid', { strokeWidth: 3 }],
  ['thick', { strokeWidth: 5 }],
  ['dash', { strokeWidth: 2, strokeDasharray: [4, 5] }],
  ['dotted', { strokeWidth: 3, strokeDasharray: [0.5, 8] }],
  ['lens', { fill: palette.lens, stroke: palette.t5, strokeWidth: 4 }],
  ['cv0', { fill: palette.cover0 }],
  ['cv1', { fill: palette.cover1 }],
  ['cv2', { fill: palette.cover2 }],
  ['cvt', { fill: palette.cover2 }],
  ['mascot-body', { fill: '#9396f7' }],
  ['mascot-wing', { fill: '#7d80e6' }],
  ['mascot-foot', { fill: 'none', stroke: '#b3b5f0', strokeWidth: 5, strokeLinecap: 'round' }],
  ['mascot-feature', { fill: '#ffffff' }],
  ['mascot-beak', { stroke: '#ffffff', strokeWidth: 3, strokeLinejoin: 'round' }],
  ['mascot-line', { fill: 'none', stroke: '#ffffff', ...ROUND }],
  ['mascot-tear', { fill: '#cfe3ff' }],
];
