import { circle, mascot, path, rect, spark } from '../layers';
import { sceneOf } from '../sceneOf';

/** A night at sea, in the shape of a scenario's cover. */
export const CoverScene = sceneOf([
  rect('cv0', [0, 0], [240, 320], 10),
  // A second disc in the colour of the sky cuts the moon to a crescent.
  circle('acc', [176, 66], 26),
  circle('cv0', [188, 58], 22),
  spark({ x: 60, y: 50, scale: 0.7, tone: 'acc' }),
  spark({ x: 120, y: 30, scale: 0.5, tone: 'acc' }),
  spark({ x: 210, y: 120, scale: 0.5, tone: 'acc' }),
  path(
    'cv1',
    'M0 214C7 208 14 205 22 205C42 205 55 216 75 216C100 216 125 205 149 205C172 205 188 216 210 216C222 216 232 213 240 210V320H0Z',
  ),

  // Tentacles and their suckers
  path('tent', 'M30 230C26 200 38 170 38 138C38 127.3 48 127.3 48 138C48 170 54 200 52 230Z'),
  path('tent', 'M196 226C184 205 184 185 190 163C190 150.3 202 150.3 202 163C203 180 202 205 208 226Z'),
  circle('tentl', [40, 190], 2.5),
  circle('tentl', [44, 170], 2),
  circle('tentl', [198, 190], 2.5),

  // The hull hides the mascot's feet, the sea the bottom of the hull.
  mascot({ cx: 120, face: 'surprise', scale: 0.5, ground: 232 }),
  path('t5', 'M70 222H170L154 246H86Z'),
  path('cv2', 'M70 222H170L167 227H73Z'),
  path('st4 mid', 'M150 222V178'),
  rect('acc', [152, 176], [10, 12], 3),
  path(
    'cv2',
    'M0 250C7 245 14 242 21 242C40 242 54 252 73 252C100 252 125 242 149 242C172 242 188 252 210 252C222 252 232 249 240 246V320H0Z',
  ),
  path(
    'cv1',
    'M0 284C9 280 18 278 28 278C52 278 74 286 98 286C130 286 160 278 190 278C208 278 226 280 240 282V320H0Z',
  ),
  rect('cvt', [24, 286], [70, 8], 4),
]);
