import * as WebBrowser from 'expo-web-browser';

/** The one way out of the app. Texts come from strangers: only web pages may open, no other scheme. */
export function openExternal(url: string) {
  if (!/^https?:\/\//i.test(url.trim())) return;
  WebBrowser.openBrowserAsync(url.trim()).catch(() => undefined);
}
