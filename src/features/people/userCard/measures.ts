export const CARD_BANNER_HEIGHT = 128;
export const CARD_AVATAR_SIZE = 80;
