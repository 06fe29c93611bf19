export const CJK = /[\u1100-\u11ff\u3040-\u30ff\u3130-\u318f\u3400-\u9fff\uac00-\ud7af\uf900-\ufaff]/;

/** Words that stand right behind an id are no part of its address: not every language has blanks. */
export const WORD_AFTER_ADDRESS = new RegExp(`(?<=/[\\da-f]{24})${CJK.source}`);
