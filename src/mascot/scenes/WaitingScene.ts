import { circle, critter, cross, die, ground, mascot, path, pill, plus, rect, ring, spark } from '../layers';
import { sceneOf } from '../sceneOf';

/** The mascot peeks over the screen of a game that hasn't begun. */
export const WaitingScene = sceneOf([
  pill('t1', [40, 30], [200, 42]),
  pill('t1', [180, 64], [190, 40]),
  pill('t2', [24, 104], [350, 96]),
  spark({ x: 256, y: 30, scale: 0.8 }),
  plus([36, 90]),
  cross([370, 50]),
  ring([150, 58]),

  mascot({ cx: 238, face: 'think', motion: 'idle', ground: 168 }),
  // Hides the mascot's feet in the colour of the backdrop. It reaches under the table top, else they shine
  // through the seam.
  rect('t2', [200, 155], [76, 45]),
  rect('t4', [120, 150], [240, 10], 3),
  rect('t5', [134, 160], [8, 40]),
  rect('t5', [338, 160], [8, 40]),

  // Screen
  path('t5', 'M176 150L194 104H234V150Z'),
  rect('t4', [234, 104], [44, 46]),
  path('t5', 'M278 104H318L336 150H278Z'),
  path('st3 mid', 'M244 118h24M244 128h16M244 138h20'),
  circle('acc', [200, 134], 5),
  path('st4 thin', 'M292 122L304 126M296 132L308 136'),

  // Dice tray
  rect('t3', [300, 138], [44, 12], 4),
  die({ x: 314, y: 138, size: 10, pips: 3, rotate: 12 }),
  die({ x: 330, y: 136, size: 10, pips: 6, rotate: -16 }),

  // Hourglass
  rect('t5', [52, 142], [40, 6], 2),
  rect('t5', [52, 194], [40, 6], 2),
  path(
    'wht edge',
    'M58 148H86C86 162 74 164 73.5 170C74 177 86 180 86 194H58C58 180 70 177 70.5 170C70 164 58 162 58 148Z',
  ),
  path('acc', 'M62 194Q66 184 72 180Q78 184 82 194Z'),
  path('acc', 'M66 156H78Q76 161 72 164Q68 161 66 156Z'),
  path('sacc thin', 'M72 164V180'),

  // Cards
  rect('wht edge', [150, 140], [22, 10], 1),
  rect('wht edge', [154, 134], [22, 8], 1),
  critter({ x: 110, y: 200, scale: 0.9 }),
  ground(18, 112),
  ground(124, 384),
]);
