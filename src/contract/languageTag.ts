const language = '(?:[a-z]{2,3}(?:-[a-z]{3}){0,3}|[a-z]{4,8})';
const script = '(?:-[a-z]{4})?';
const region = '(?:-(?:[a-z]{2}|\\d{3}))?';
const variants = '(?:-(?:[a-z\\d]{5,8}|\\d[a-z\\d]{3}))*';
const extensions = '(?:-[a-wy-z\\d](?:-[a-z\\d]{2,8})+)*';
const privateUse = 'x(?:-[a-z\\d]{1,8})+';

const wellFormed = new RegExp(
  `^(?:${language}${script}${region}${variants}${extensions}(?:-${privateUse})?|${privateUse})$`,
  'i',
);

/**
 * Is the text a well-formed BCP 47 tag? `Intl` is stricter: it refuses tags such as "zh-min-nan".
 */
export function isLanguageTag(text: string): boolean {
  return wellFormed.test(text);
}
