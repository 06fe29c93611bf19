import { getLocales } from 'expo-localization';

/** The first of the languages that the device is set to. Its region isn't always that of the phone. */
export function deviceLocale() {
  const [first] = getLocales();
  return first && { ...first, regionCode: first.languageRegionCode };
}
