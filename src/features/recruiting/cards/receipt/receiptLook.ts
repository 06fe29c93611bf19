export const INK = '#141414';
export const PAPER = '#f3efe6';
export const GREY = '#5c5953';

/** The width of what is printed, in pixels of the saved picture. */
export const BODY = 872;
