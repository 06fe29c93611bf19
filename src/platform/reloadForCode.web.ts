/** Code that a browser could not fetch counts as missing until the page is loaded anew: this does so where it helps. */
export function reloadForCode(error: Error, path: string) {
  if (error.name !== 'AsyncRequireError') return false;
  // Offline it would lead out of the app, to the browser's own words about the line.
  if (navigator.onLine) window.location.assign(path);
  return true;
}
