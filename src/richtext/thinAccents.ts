const PILED_ACCENTS = /(\p{M}{8})\p{M}+/gu;

/** Thousands of accents on one letter are drawn over the whole page, for seconds. No language has more than a few. */
export const thinAccents = (text: string) => text.replace(PILED_ACCENTS, '$1');
