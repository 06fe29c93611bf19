import { Linking } from 'react-native';
import { openPage } from './openPage';

/** The one way out of the app. Texts come from strangers: web pages and letters may open, no other scheme. */
export function openExternal(url: string) {
  const address = url.trim();
  if (/^https?:\/\//i.test(address)) openPage(address);
  if (/^mailto:/i.test(address)) Linking.openURL(address).catch(() => undefined);
}
