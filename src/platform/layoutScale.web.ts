/** Browsers draw no line thinner than a point, and space out letters that are smaller than they like. */
export const LAYOUT_SCALE = 1;
