/*
 * Lists the scene from back to front, with the wall picture and the desk before the things that
 * lie on them, and the mascot near the end. The three thought bubbles have empty tokens and take
 * their fill from the 't3' of the group around them, so one token recolours them all.
 */
import {
  circle,
  cross,
  group,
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
  turned,
} from '../layers';
import { sceneOf } from '../sceneOf';

/**
 * Shared by the sheet and its dashed lines, so that they tilt as one. The point is the sheet's
 * centre, 232 + 50 / 2 and 110 + 30 / 2, and has to follow when the sheet moves or changes size.
 */
const onSheet = { transform: turned(-4, [257, 125]) };

/** The mascot thinks beside a desk with a blank sheet. */
export const NoReviewScene = sceneOf([
  pill('t1', [50, 34], [170, 40]),
  pill('t1', [200, 60], [170, 40]),
  pill('t2', [24, 100], [350, 100]),
  spark({ x: 240, y: 32, scale: 0.8 }),
  plus([36, 64]),
  ring([358, 40]),
  cross([150, 88]),

  // Picture on the wall
  rect('t4', [276, 40], [64, 48], 4),
  rect('wht', [282, 46], [52, 36], 2),
  path('t3', 'M286 80L300 62L310 72L318 66L330 80Z'),
  circle('acc', [322, 56], 5),

  // Desk
  rect('t4', [196, 138], [170, 10], 3),
  rect('t5', [206, 148], [8, 52]),
  rect('t5', [348, 148], [8, 52]),
  rect('t3', [300, 152], [48, 30], 2),
  circle('t5', [324, 167], 2.5),
  rect('wht edge', [0, -8], [58, 10], 2, { transform: placed([226, 136], -6) }),
  rect('wht edge', [232, 110], [50, 30], 2, onSheet),
  path('st3 dash', 'M240 120H272M240 128H262', onSheet),

  // Ink pot with its quill, and the lamp
  path('t5', 'M296 138V128A8 6 0 0 1 312 128V138Z'),
  path('t3', 'M306 128C310 114 321 100 336 94C332 107 322 120 310 130Z'),
  path('st5 mid nofill', 'M354 138V112L342 100'),
  path('acc', 'M330 94L350 88L356 102L336 108Z'),

  // Crumpled paper
  circle('wht edge', [150, 193], 7),
  path('st3 thin', 'M146 190L151 194L148 197'),
  circle('wht edge', [170, 196], 5),
  circle('wht edge', [380, 195], 5),

  shadow(96, 32),
  mascot({ cx: 96, face: 'think', motion: 'idle', wingLeft: 20 }),
  group([circle('', [138, 64], 3.5), circle('', [150, 54], 4.5), circle('', [166, 46], 6)], { paint: 't3' }),
  ground(18, 120),
  ground(132, 372),
  ground(384, 390),
]);
