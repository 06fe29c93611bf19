import * as WebBrowser from 'expo-web-browser';

/** A page of the web, over the app. */
export function openPage(address: string) {
  WebBrowser.openBrowserAsync(address).catch(() => undefined);
}
