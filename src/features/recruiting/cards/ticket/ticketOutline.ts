/**
 * Builds two closed SVG paths, for the whole ticket and for its stub, which share their right side
 * and so coincide there. Corners with sweep flag 1 bulge outwards; notches and the bite, with 0,
 * cut in.
 */
export const TICKET_WIDTH = 1500;
export const TICKET_HEIGHT = 600;

const INSET = 6;
const RADIUS = 22;
const NOTCH = 26;
const BITE = 16;
/** Where the stub is torn off. */
const PERFORATION = 1062;

const [left, top, right, bottom] = [INSET, INSET, TICKET_WIDTH - INSET, TICKET_HEIGHT - INSET];
const corner = (x: number, y: number) => `A${RADIUS} ${RADIUS} 0 0 1 ${x} ${y}`;
const notch = (x: number, y: number) => `A${NOTCH} ${NOTCH} 0 0 0 ${x} ${y}`;
/**
 * Expects the pen at the right end of the upper notch, (1088, 6), and leaves it at (1088, 594).
 */
const rightSide = `H${right - RADIUS}${corner(right, top + RADIUS)}V${bottom - RADIUS}${corner(right - RADIUS, bottom)}H${PERFORATION + NOTCH}`;

export const ticketOutline = [
  `M${left + RADIUS} ${top}H${PERFORATION - NOTCH}${notch(PERFORATION + NOTCH, top)}`,
  rightSide,
  `${notch(PERFORATION - NOTCH, bottom)}H${left + RADIUS}${corner(left, bottom - RADIUS)}`,
  `V${TICKET_HEIGHT / 2 + BITE}A${BITE} ${BITE} 0 0 0 ${left} ${TICKET_HEIGHT / 2 - BITE}`,
  `V${top + RADIUS}${corner(left + RADIUS, top)}z`,
].join('');

/**
 * Takes only the right quarter of each notch; z closes it along the perforation.
 */
export const stubOutline = [
  `M${PERFORATION} ${top + NOTCH}${notch(PERFORATION + NOTCH, top)}`,
  rightSide,
  `${notch(PERFORATION, bottom - NOTCH)}z`,
].join('');
