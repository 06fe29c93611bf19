import { Linking } from 'react-native';

/**
 * Hands an address to whatever the phone has for it, such as its browser or the downloads there. Addresses come from
 * strangers: web pages and letters may open, no other scheme.
 */
export function openWithSystem(url: string, onFailure: (error: unknown) => void = () => undefined) {
  const address = url.trim();
  if (/^(https?:\/\/|mailto:)/i.test(address)) Linking.openURL(address).catch(onFailure);
}
