/*
 * Checks how paint tokens combine for the light and dark palettes, one table row per case: which
 * rule wins, what a stroke does to the fill, and what unknown tokens give.
 */
import { paintWith } from './paint';
import { DARK_PALETTE, LIGHT_PALETTE } from './palettes';

const light = paintWith(LIGHT_PALETTE);
const dark = paintWith(DARK_PALETTE);
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' };

test.each([
  ['a fill', light('t4'), { fill: '#a3a6d6' }],
  [
    'a stroke drops the fill',
    light('st3 thin'),
    { fill: 'none', stroke: '#c9cbee', strokeWidth: 1.6, ...round },
  ],
  [
    'whatever the order',
    light('thick sacc acc'),
    { fill: 'none', stroke: '#f5c842', strokeWidth: 5, ...round },
  ],
  ['a fill with an edge', dark('wht edge'), { fill: '#dadcf0', stroke: '#3b4160', strokeWidth: 1.5 }],
  ['dashes set the width', light('mid st4 dash').strokeWidth, 2],
  ['fixed colours', dark('acc'), light('acc')],
  ['unknown and empty tokens', light('nothing  '), {}],
])('%s', (_name, paint, expected) => {
  // For an object this compares the full set of props, so a leftover fill fails too.
  expect(paint).toEqual(expected);
});
