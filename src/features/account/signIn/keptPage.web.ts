const KEPT = 'orvanel_before_sign_in';

/** After a reload of the sign-in screen the router has put home beneath it, wherever people had been. */
let isReloaded = /^\/(sign-in|sign-up|forgot-password|check-email)$/.test(startPath());

/** Remembers, for this tab of the browser, where somebody was who goes to sign in. */
export function keepPage(path: string) {
  // Anything but home beneath: they turned back after the reload, and come from somewhere else.
  if (path !== '/') isReloaded = false;
  if (!isReloaded) sessionStorage.setItem(KEPT, path);
}

/** Where people were before a reload; null when the way back is still known. */
export const keptPage = () => (isReloaded ? sessionStorage.getItem(KEPT) : null);

/** The same, for whoever goes back there now. */
export function takeKeptPage() {
  const page = keptPage();
  isReloaded = false;
  return page;
}

/** Where the browser loaded the app. These lines run later, when somebody goes to sign in. */
function startPath() {
  const [start] = performance.getEntriesByType('navigation');
  return start ? new URL(start.name).pathname : '';
}
