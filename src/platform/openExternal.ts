import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

/** The one way out of the app. Texts come from strangers: web pages and letters may open, no other scheme. */
export function openExternal(url: string) {
  const address = url.trim();
  if (/^https?:\/\//i.test(address)) WebBrowser.openBrowserAsync(address).catch(() => undefined);
  if (/^mailto:/i.test(address)) Linking.openURL(address).catch(() => undefined);
}
