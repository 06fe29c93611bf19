export const COVER_HEIGHT = 292;
