const KEPT = 'orvanel_before_sign_in';

/** After a reload of the sign-in screen the router has put home beneath it, wherever people had been. */
let isReloaded = /^\/(sign-in|sign-up|forgot-password|check-email)$/.test(startPath());

/** Remembers, for this tab of the browser, where somebody was who goes to sign in. */
export function keepPage(path: string) {
  if (!isReloaded) sessionStorage.setItem(KEPT, path);
}

/** Where people were before a reload; null when the way back is still known. */
export function takeKeptPage(): string | null {
  const page = isReloaded ? sessionStorage.getItem(KEPT) : null;
  isReloaded = false;
  return page;
}

/** Where the browser loaded the app. These lines run later, when somebody goes to sign in. */
function startPath() {
  const [start] = performance.getEntriesByType('navigation');
  return start ? new URL(start.name).pathname : '';
}
