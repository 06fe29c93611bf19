const PILED_ACCENTS = /(\p{M}{8})\p{M}+/gu;
const DIRECTIONS = /[\u202A-\u202E\u2066-\u2069]/g;

/**
 * What strangers wrote, without the signs that reach beyond it: thousands of accents on one letter are drawn over the
 * whole page, for seconds, and a sign that turns the direction makes "cod.apk" of "kpa.doc". No language needs either.
 */
export const thinAccents = (text: string) => text.replace(PILED_ACCENTS, '$1').replace(DIRECTIONS, '');
