import {
  circle,
  cross,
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

/** The mascot on an open book in a library, a magnifying glass in its wing. */
export const SearchScene = sceneOf([
  pill('t1', [30, 30], [200, 42]),
  pill('t1', [130, 66], [200, 40]),
  pill('t2', [20, 104], [270, 96]),
  plus([60, 46]),
  spark({ x: 212, y: 30, scale: 0.7 }),
  cross([118, 80]),
  ring([36, 120]),

  // Bookcase
  rect('t4', [252, 36], [110, 164], 6),
  rect('t2', [258, 42], [98, 152], 3),
  rect('t4', [258, 82], [98, 6]),
  rect('t4', [258, 128], [98, 6]),
  rect('t4', [258, 174], [98, 6]),
  rect('t4', [262, 52], [9, 30], 1.5),
  rect('tent', [272, 56], [8, 26], 1.5),
  rect('t5', [281, 50], [10, 32], 1.5),
  rect('acc', [292, 58], [7, 24], 1.5),
  rect('t3', [300, 54], [9, 28], 1.5),
  rect('t4', [262, 98], [10, 30], 1.5),
  rect('t5', [273, 102], [7, 26], 1.5),
  rect('t3', [316, 104], [9, 24], 1.5),
  rect('tent', [326, 100], [10, 28], 1.5),
  rect('t4', [337, 98], [9, 30], 1.5),
  rect('acc', [262, 146], [8, 28], 1.5),
  rect('t3', [271, 150], [10, 24], 1.5),
  path('st3 thin', 'M310 62H346M318 72H342', { strokeDasharray: [2, 5] }),

  // Ladder
  path('st5 thick', 'M226 200L252 50M246 200L268 50'),
  path('st5 mid', 'M232 168h18M236 140h18M241 112h18M246 84h18'),

  // Candle on a stack of books
  rect('t4', [96, 186], [46, 14], 2),
  rect('tent', [102, 174], [38, 12], 2),
  rect('t3', [98, 164], [40, 10], 2),
  rect('wht edge', [112, 146], [8, 18], 2),
  drop('acc', [116, 132], 143, 6),

  path('wht edge', 'M152 204V200Q167 191 182 200Q197 191 212 200V204Z'),
  shadow(190, 32),
  mascot({ cx: 190, face: 'think', motion: 'look', wingRight: -28 }),
  group([path('st5 thick', 'M0 0V24'), circle('lens', [0, -12], 13)], { transform: placed([226, 126], -30) }),
  circle('t3', [40, 168], 2),
  circle('t3', [60, 150], 1.5),
  ground(20, 250),
  ground(262, 360),
  ground(370, 384),
]);
