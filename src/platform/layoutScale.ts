/** How much larger than on the screen a drawing with very fine lines and letters is laid out, to be shrunk as a whole. */
export const LAYOUT_SCALE = 1;
