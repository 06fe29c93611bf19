import {
  circle,
  critter,
  drop,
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

/** The mascot reaches for a key before a barred gate. */
export const LockedScene = sceneOf([
  pill('t1', [30, 30], [170, 42]),
  pill('t1', [220, 40], [150, 40]),
  pill('t2', [24, 100], [350, 100]),
  spark({ x: 210, y: 28, scale: 0.8 }),
  plus([374, 100]),
  ring([44, 92]),

  // Bricks
  rect('t2b', [24, 120], [34, 14], 4),
  rect('t2b', [62, 120], [34, 14], 4),
  rect('t2b', [42, 138], [34, 14], 4),
  rect('t2b', [300, 112], [34, 14], 4),
  rect('t2b', [338, 112], [34, 14], 4),
  rect('t2b', [320, 130], [34, 14], 4),
  rect('t2b', [350, 148], [34, 14], 4),

  // Gate
  path('t4', 'M232 200V96A46 46 0 0 1 324 96V200Z'),
  path('t5', 'M240 200V98A38 38 0 0 1 316 98V200Z'),
  path('st4 mid', 'M259 64V200M278 60V200M297 64V200'),
  rect('t4', [240, 112], [76, 8]),
  rect('t4', [240, 168], [76, 8]),
  circle('acc', [302, 146], 7),
  path('t5', 'M300 145H304L305 152H299Z'),

  // Torch
  rect('t5', [348, 126], [6, 26], 2),
  drop('acc', [351, 104], 119, 9),
  drop('wht', [351, 114], 120, 4),

  shadow(160, 34),
  mascot({ cx: 160, face: 'normal', motion: 'idle', wingRight: -50 }),
  group([circle('nofill sacc thick', [0, 0], 11), path('sacc thick', 'M11 0H51M42 0V9M50 0V7')], {
    transform: placed([212, 92], -40),
  }),
  rect('t3', [226, 198], [104, 5], 2),
  critter({ x: 90, y: 200, scale: 0.9 }),
  path('st5 thin nofill', 'M98 178Q105 172 112 178'),
  ground(18, 224),
  ground(334, 384),
]);
