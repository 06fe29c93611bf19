/*
 * Lists the scene from back to front: backdrop, trees, map, signpost, leaves, then the mascot and
 * its speech bubble, so the mascot stands over the map. The cross that ends the dashed route is
 * path data from crossOutline, while its colour and width come from the tokens. For (239, 191) and
 * size 6 its diagonals run from (236, 188) to (242, 194) and from (242, 188) to (236, 194).
 */
import {
  circle,
  cross,
  ground,
  mascot,
  path,
  pill,
  placed,
  plus,
  rect,
  ring,
  shadow,
  spark,
} from '../layers';
import { crossOutline } from '../outlines';
import { sceneOf } from '../sceneOf';

/**
 * Starts at the origin, so each use needs its own transform to place it. The curves reach only
 * half as far as their control points at -12 and 12, which makes the leaf 20 long and 12 wide.
 */
const LEAF = 'M0 0Q10 -12 20 0Q10 12 0 0Z';

/** The mascot looks about on an open map, beside a signpost that points both ways. */
export const LostScene = sceneOf([
  pill('t1', [40, 34], [190, 40]),
  pill('t1', [150, 70], [230, 44]),
  pill('t2', [20, 108], [360, 92]),
  spark({ x: 74, y: 40, scale: 0.8 }),
  plus([250, 30]),
  cross([352, 56]),
  ring([120, 60]),

  // Trees and mushrooms
  rect('t4', [50, 120], [8, 80], 3),
  circle('t3', [54, 108], 30),
  circle('t2b', [44, 100], 10),
  rect('t4', [94, 150], [6, 50], 3),
  circle('t3', [97, 142], 20),
  rect('wht', [118, 190], [5, 10], 2),
  path('acc', 'M112 191A8.5 7 0 0 1 129 191Z'),
  rect('wht', [131, 194], [4, 6], 2),
  path('t4', 'M127 195A6 5 0 0 1 139 195Z'),

  // Map
  path('wht edge', 'M150 202L172 188H258L242 202Z'),
  path('st3 dash', 'M168 198C182 190 194 200 208 195S230 190 240 190'),
  path('sacc thick', crossOutline(239, 191, 6)),

  // Signpost with a tentacle at its foot
  rect('t5', [304, 82], [9, 118], 3),
  path('acc', 'M270 90H332L344 102L332 114H270Z'),
  path('accd', 'M270 108H332L326 114H270Z'),
  path('t4', 'M346 124H282L270 136L282 148H346Z'),
  path('stent thick nofill', 'M318 200C330 195 330 184 318 178C306 172 306 166 318 160'),
  circle('tentl', [322, 186], 2.4),
  circle('tentl', [318, 172], 2),

  path('t3', LEAF, { transform: placed([150, 52], 30) }),
  path('t4', LEAF, { transform: placed([282, 56], -20) }),
  path('t3', LEAF, { transform: placed([360, 100], 60) }),
  shadow(206, 34),
  mascot({ cx: 206, face: 'look', motion: 'look' }),
  path(
    'wht edge',
    'M228 22H258A9 9 0 0 1 267 31V45A9 9 0 0 1 258 54H244L235 62V54H228A9 9 0 0 1 219 45V31A9 9 0 0 1 228 22Z',
  ),
  path('stent thick nofill', 'M236 32C236 27 239 25 243 25S250 27 250 31C250 35 244 35 244 38V41'),
  circle('tent', [244, 47], 2.4),
  path('st4 dotted', 'M396 204C382 201 366 208 350 205S320 203 304 206'),
  ground(24, 300),
  ground(312, 340),
  ground(352, 376),
]);
