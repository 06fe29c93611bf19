const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;
const LEFT_TO_RIGHT_MARK = '\u200e';

/**
 * A name that begins a line of the app. In Arabic or Hebrew letters it would send the line to the other side, turn it
 * around, and put a number that follows before itself.
 */
export const nameInLine = (name: string) =>
  RIGHT_TO_LEFT.test(name) ? LEFT_TO_RIGHT_MARK + name + LEFT_TO_RIGHT_MARK : name;
