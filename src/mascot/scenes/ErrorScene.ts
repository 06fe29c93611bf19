import {
  circle,
  critter,
  cross,
  die,
  ellipse,
  ground,
  group,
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
import { sceneOf } from '../sceneOf';

/** The mascot lies upside down and dizzy among scattered dice. */
export const ErrorScene = sceneOf([
  pill('t1', [70, 28], [220, 42]),
  pill('t1', [20, 66], [170, 40]),
  pill('t2', [40, 104], [330, 96]),
  plus([46, 40]),
  spark({ x: 332, y: 44, scale: 0.9 }),
  cross([214, 22]),
  ring([380, 92]),

  // A toppled box in a puff of dust
  circle('t2b', [300, 130], 18),
  circle('t2b', [320, 118], 14),
  circle('t2b', [336, 134], 12),
  group(
    [
      rect('t4', [0, -34], [104, 44], 6),
      rect('t3', [10, -26], [84, 28], 4),
      path('st4 thick', 'M22 -24L42 -2M50 -24L70 -2'),
      rect('t5', [96, -40], [14, 56], 4),
    ],
    { transform: placed([286, 196], -62) },
  ),

  critter({ x: 352, y: 200 }),
  die({ x: 106, y: 190, size: 18, pips: 3, rotate: 14 }),
  die({ x: 136, y: 194, size: 12, pips: 1, rotate: -20 }),
  die({ x: 250, y: 188, size: 22, pips: 5, rotate: -10 }),
  die({ x: 222, y: 196, size: 10, pips: 2, rotate: 30 }),
  die({ x: 60, y: 192, size: 14, pips: 4, rotate: -30 }),
  path('t4', 'M0 -10L9 -5V5L0 10L-9 5V-5Z', { transform: placed([274, 194], 10) }),
  path('st5 thin nofill', 'M150 200L158 206L152 212L162 218'),

  shadow(184, 38),
  mascot({ cx: 184, face: 'dizzy', rotate: 172, lift: 6 }),
  ellipse('st4 dash nofill', [186, 104], [40, 10]),
  spark({ x: 150, y: 102, scale: 0.7, tone: 'acc' }),
  spark({ x: 222, y: 98, scale: 0.6, tone: 'acc' }),
  spark({ x: 196, y: 92, scale: 0.5, tone: 't4' }),
  ground(20, 146),
  ground(166, 340),
  ground(352, 384),
]);
