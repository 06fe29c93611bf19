export const BANNER_HEIGHT = 210;
export const AVATAR_SIZE = 84;
/** By how much avatar and name stand in the banner. */
export const OVERLAP = 38;
