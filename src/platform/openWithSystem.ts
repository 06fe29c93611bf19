import { Linking } from 'react-native';

/**
 * Hands a web address to whatever the phone has for it, such as the downloads of its browser. Like `openExternal`
 * it knows the web only: addresses come from strangers.
 */
export function openWithSystem(url: string) {
  const address = url.trim();
  if (/^https?:\/\//i.test(address)) Linking.openURL(address).catch(() => undefined);
}
