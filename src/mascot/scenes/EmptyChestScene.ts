import {
  circle,
  critter,
  cross,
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
  spark,
} from '../layers';
import { sceneOf } from '../sceneOf';

/** The mascot, surprised, stands in an open chest. */
export const EmptyChestScene = sceneOf([
  pill('t1', [30, 40], [160, 40]),
  pill('t1', [170, 24], [200, 42]),
  pill('t2', [30, 100], [340, 100]),
  spark({ x: 100, y: 36, scale: 0.8 }),
  plus([350, 84]),
  cross([200, 76]),
  ring([54, 96]),

  // Cobweb, and a critter asleep on its thread
  path('st3 thin nofill', 'M64 24H24V64M24 24L56 56M38 24Q36 36 24 38M52 24Q47 47 24 52'),
  path('st4 thin', 'M318 24V64'),
  critter({ x: 318, y: 82, scale: 0.8, asleep: true }),

  // The lid and the inside stand behind the mascot, the front hides its feet.
  path('t4', 'M134 112L144 78H256L266 112Z'),
  path('t5', 'M144 78H256L254 86H146Z'),
  rect('t2b', [140, 112], [120, 10]),
  mascot({
    cx: 200,
    face: 'surprise',
    motion: 'idle',
    scale: 0.56,
    ground: 158,
    wingLeft: -30,
    wingRight: 30,
  }),
  rect('t4', [130, 120], [140, 80], 6),
  rect('t5', [130, 120], [140, 10]),
  rect('acc', [152, 120], [10, 80]),
  rect('acc', [238, 120], [10, 80]),
  rect('acc', [190, 136], [20, 22], 3),
  circle('t5', [200, 145], 3),
  rect('t5', [198.5, 145], [3, 7]),

  // Coin and key
  ellipse('acc', [300, 198], [8, 3.5]),
  ellipse('accd', [300, 196], [8, 3.5]),
  group([circle('nofill sacc mid', [0, 0], 6), path('sacc mid', 'M6 0H28M22 0V5M27 0V4')], {
    transform: placed([86, 196], -12),
  }),
  path('st4 dotted', 'M330 202H376'),
  ground(18, 120),
  ground(280, 330),
  ground(380, 388),
]);
