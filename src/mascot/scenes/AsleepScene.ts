import {
  circle,
  cross,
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
  zz,
} from '../layers';
import { sceneOf } from '../sceneOf';

/** Night: the mascot asleep in its bed. */
export const AsleepScene = sceneOf([
  pill('t1', [160, 30], [210, 42]),
  pill('t1', [20, 62], [180, 40]),
  pill('t2', [24, 100], [350, 100]),
  // A second disc in the colour of the cloud behind it cuts the moon to a crescent.
  circle('acc', [320, 52], 20),
  circle('t1', [330, 46], 18),
  spark({ x: 260, y: 38, scale: 0.7, tone: 'acc' }),
  spark({ x: 372, y: 96, scale: 0.5, tone: 'acc' }),
  plus([60, 40]),
  cross([224, 74]),
  ring([140, 40]),

  // Window
  rect('t4', [40, 56], [66, 70], 33),
  rect('t2b', [46, 62], [54, 60], 27),
  path('st4 mid', 'M73 62V122M46 96H100'),
  spark({ x: 62, y: 80, scale: 0.5, tone: 'wht' }),

  // Shelf with a bell and a candle that has gone out
  rect('t5', [276, 132], [80, 6], 2),
  path('st5 mid', 'M290 138L284 152M342 138L348 152'),
  group([path('acc', 'M-14 28C-14 10 -9 2 0 2S14 10 14 28L18 32H-18Z'), circle('accd', [0, 34], 4)], {
    transform: placed([316, 100], -16),
  }),
  path('st3 thin', 'M300 116L294 112M302 106H294'),
  rect('wht edge', [282, 114], [8, 18], 2),
  path('st3 mid nofill', 'M286 112C280 106 292 102 286 96S290 88 288 84'),

  // The blanket hides the mascot's feet.
  rect('t3', [120, 172], [150, 28], 14),
  mascot({ cx: 194, face: 'sleep', motion: 'sleep', ground: 182 }),
  path('tent', 'M140 160Q196 151 252 160L262 190H130Z'),
  path('stentl mid', 'M156 174H170M196 178H216M232 172H244'),
  zz('stent mid nofill', [path('', 'M228 116h12l-12 12h12'), path('', 'M250 92h9l-9 9h9')]),
  path('t4', 'M56 200L74 186L92 200Z'),
  ground(18, 112),
  ground(126, 372),
]);
