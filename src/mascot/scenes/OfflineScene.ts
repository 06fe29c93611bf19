import {
  circle,
  cross,
  ellipse,
  ground,
  group,
  mascot,
  path,
  pill,
  plus,
  rect,
  ring,
  shadow,
} from '../layers';
import { sceneOf } from '../sceneOf';

/** The mascot, sad in the rain, holds one end of a cable; the other hangs from a house. */
export const OfflineScene = sceneOf([
  pill('t1', [40, 40], [160, 40]),
  pill('t1', [200, 26], [170, 40]),
  pill('t2', [24, 104], [350, 96]),
  plus([30, 60]),
  ring([374, 96]),
  cross([250, 90]),

  // Storm cloud
  group(
    [
      circle('', [186, 52], 16),
      circle('', [206, 44], 20),
      circle('', [228, 54], 14),
      rect('', [176, 52], [62, 16], 8),
    ],
    { paint: 't3' },
  ),
  path('acc', 'M206 66H214L208 80H218L200 100L206 86H196Z'),

  // House
  rect('t4', [306, 96], [58, 104], 4),
  path('t5', 'M300 96L335 66L370 96Z'),
  rect('t5', [326, 124], [18, 24], 9),
  rect('t5', [326, 168], [18, 32], 2),

  // The two ends of the cable
  path('st5 mid nofill', 'M118 128C134 136 154 144 176 140'),
  path('st5 thin', 'M176 140L182 136M176 140L183 142'),
  path('st5 mid nofill', 'M326 136C300 147 262 145 234 144'),
  path('st5 thin', 'M234 144L228 140M234 144L228 147'),
  rect('t3', [312, 130], [14, 18], 3),

  shadow(84, 32),
  mascot({ cx: 84, face: 'sad', motion: 'idle', wingRight: -30 }),
  rect('wht edge', [112, 118], [16, 20], 3),
  ellipse('t3', [250, 201], [26, 3]),
  path('st3 thin', 'M184 80l-4 8M232 76l-4 8M218 90l-4 8'),
  ground(18, 160),
  ground(172, 300),
  ground(372, 386),
]);
