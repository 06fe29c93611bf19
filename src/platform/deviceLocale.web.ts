/** As on the phone. The library's own version also asks how numbers are written, which delays the first screen. */
export function deviceLocale() {
  // Browsers in bare containers say "en-US@posix".
  const { language, script, region } = new Intl.Locale(navigator.language.replace(/@.*/, ''));
  return { languageCode: language, languageScriptCode: script ?? null, regionCode: region ?? null };
}
