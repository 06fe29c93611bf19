import {
  critter,
  cross,
  die,
  ellipse,
  ground,
  mascot,
  path,
  pill,
  plus,
  rect,
  ring,
  shadow,
  spark,
} from '../layers';
import { sceneOf } from '../sceneOf';

/** The mascot waves hello beside a table with two mugs, the door open behind it. */
export const WelcomeScene = sceneOf([
  pill('t1', [40, 30], [180, 42]),
  pill('t1', [200, 58], [170, 40]),
  pill('t2', [24, 100], [350, 100]),

  // Garland with lanterns
  path('st4 thin nofill', 'M150 18Q240 44 370 24'),
  path('st4 thin', 'M214 32V40M300 32V42'),
  rect('acc', [208, 40], [12, 16], 4),
  rect('acc', [294, 42], [12, 16], 4),
  spark({ x: 64, y: 40, scale: 0.8 }),
  plus([130, 70]),
  ring([36, 100]),
  cross([376, 100]),

  // Doorway and its light on the floor
  rect('t4', [316, 88], [56, 112], 4),
  rect('t1', [322, 94], [44, 106]),
  path('acc', 'M322 200H282L322 170Z', { opacity: 0.35 }),

  // Table
  ellipse('t4', [236, 150], [68, 12]),
  rect('t5', [230, 152], [12, 48]),
  rect('t5', [210, 196], [52, 5], 2),
  rect('wht edge', [196, 128], [14, 18], 3),
  path('st3 mid nofill', 'M210 132H214V140H210'),
  path('wht', 'M194 130Q203 121 212 130Z'),
  rect('wht edge', [260, 130], [14, 16], 3),
  path('wht', 'M258 132Q267 123 276 132Z'),
  die({ x: 236, y: 140, size: 10, pips: 5, rotate: 14, tone: 'acc', pipTone: 't5' }),

  // Chair
  rect('t4', [302, 166], [30, 6], 2),
  rect('t5', [326, 138], [6, 62]),
  rect('t5', [304, 172], [5, 28]),
  critter({ x: 316, y: 166, scale: 0.8 }),

  shadow(116, 32),
  mascot({ cx: 116, face: 'happy', motion: 'wave', wingRight: -70 }),
  path(
    'wht edge',
    'M150 60H190A10 10 0 0 1 200 70V82A10 10 0 0 1 190 92H166L156 100V92H150A10 10 0 0 1 140 82V70A10 10 0 0 1 150 60Z',
  ),
  path('stent mid', 'M161 76L166 81L175 70'),
  ground(18, 300),
  ground(376, 386),
]);
