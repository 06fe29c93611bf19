/*
 * Lists the scene from back to front, with the dice before the mascot so that it stands over them.
 * The list is evaluated while the module loads, before the end of the file is reached, so pennant
 * and confetti have to stay hoisted function declarations; as const arrows they would throw here.
 */
import { critter, die, ground, mascot, path, pill, rect, spark, turned, type Layer } from '../layers';
import { sceneOf } from '../sceneOf';

/** The mascot laughs on top of a die, under pennants and confetti. */
export const SuccessScene = sceneOf([
  pill('t1', [30, 44], [180, 42]),
  pill('t1', [190, 70], [180, 40]),
  pill('t2', [24, 108], [350, 92]),

  path('st4 thin nofill', 'M40 24Q200 44 360 24'),
  pennant('acc', 56, 33.8),
  pennant('tent', 86, 32.6),
  pennant('t3', 116, 31.4),
  pennant('acc', 146, 30.2),
  pennant('tent', 236, 29.4),
  pennant('t3', 266, 30.6),
  pennant('acc', 296, 31.8),
  pennant('tent', 326, 33),

  die({ x: 200, y: 180, size: 40, pips: 6 }),
  die({ x: 158, y: 186, size: 28, pips: 3, rotate: -6 }),
  die({ x: 244, y: 186, size: 28, pips: 4, rotate: 8 }),
  mascot({ cx: 200, face: 'laugh', motion: 'wave', scale: 0.56, ground: 160, wingLeft: -40, wingRight: 40 }),

  confetti('acc', 110, 80, 30),
  confetti('tent', 290, 92, -20),
  confetti('t4', 130, 130, -40),
  confetti('acc', 276, 136, 50),
  confetti('tent', 90, 110, 10),
  confetti('acc', 312, 70, 70),
  confetti('t4', 150, 60, -60),
  confetti('acc', 250, 54, 20),
  spark({ x: 116, y: 52, scale: 0.8, tone: 'acc' }),
  spark({ x: 300, y: 116, scale: 0.7, tone: 'acc' }),
  spark({ x: 84, y: 150, scale: 0.5 }),

  // Critters, two of them with raised arms
  critter({ x: 80, y: 200 }),
  path('st5 thin', 'M70 182L64 174M90 182L96 174'),
  critter({ x: 330, y: 200, scale: 0.9 }),
  path('st5 thin', 'M321 184L315 177M339 184L345 177'),
  critter({ x: 360, y: 200, scale: 0.7 }),
  ground(18, 300),
  ground(312, 384),
]);

/**
 * (x, y) is the left end of the top edge: at (56, 33.8) the edge runs to x 66 and the tip hangs at
 * (61, 46.8).
 */
function pennant(paint: string, x: number, y: number): Layer {
  return path(paint, `M${x} ${y}h10l-5 13Z`);
}

/**
 * The piece turns about its own corner (x, y), not its centre, so that corner stays put whatever
 * the angle.
 */
function confetti(paint: string, x: number, y: number, degrees: number): Layer {
  return rect(paint, [x, y], [7, 4], 1, { transform: turned(degrees, [x, y]) });
}
