export const NAME_MAX = 20;
export const DESCRIPTION_MAX = 500;
