/**
 * Builds the receipt's silhouette as one closed SVG path, clockwise from the top left corner. As
 * the path runs clockwise, arcs with sweep flag 0 cut into the paper.
 */
export const RECEIPT_WIDTH = 1080;
export const RECEIPT_HEIGHT = 1350;
export const PAPER_EDGES = { left: 40, top: 30, right: RECEIPT_WIDTH - 40, bottom: RECEIPT_HEIGHT - 24 };

const NOTCH = { y: 470, radius: 20 };
const BITE = { radius: 16, step: 54 };

/** Paper with a notch in either side, torn off along its lower edge. */
export const receiptOutline = (() => {
  const { left, top, right, bottom } = PAPER_EDGES;
  const count = Math.floor((right - left) / BITE.step);
  // Centre of the rightmost bite. 18 bites span 17 × 54 = 918 of 1000 pixels, so 41 stay free on
  // either side: centres run from 999 to 81.
  const last = right - (right - left - (count - 1) * BITE.step) / 2;
  const { y, radius } = NOTCH;
  const bites = Array.from({ length: count }, (_, index) => last - index * BITE.step).map(
    (x) => `H${x + BITE.radius}A${BITE.radius} ${BITE.radius} 0 0 0 ${x - BITE.radius} ${bottom}`,
  );
  return [
    `M${left} ${top}H${right}V${y - radius}`,
    `A${radius} ${radius} 0 0 0 ${right} ${y + radius}V${bottom}`,
    ...bites,
    `H${left}V${y + radius}`,
    `A${radius} ${radius} 0 0 0 ${left} ${y - radius}z`,
  ].join('');
})();
