export const BANNER_HEIGHT = 128;
export const AVATAR_SIZE = 80;
