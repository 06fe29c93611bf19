import { getLocales } from 'expo-localization';

/** The first of the languages that the device is set to. */
export const deviceLocale = () => getLocales()[0];
