import { create } from 'zustand';
import { APP_SCHEME } from '@/platform/config';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { authClient } from './authClient';
import { forgetSession } from './session';

const WAITING_SINCE = 'orvanel_sign_in_asked';
const WAITS_FOR = 30 * 60_000; // as long as a mailed link lives

/**
 * To be called before a mailed link or a provider's page is asked for. Any app can open one of our links: a
 * session is taken from one only while a sign-in that this device asked for is waiting, so that nobody finds
 * themselves in somebody else's account.
 */
export function awaitReturnLink() {
  return keyValueStorage.setItem(WAITING_SINCE, String(Date.now()));
}

/** To be called once somebody is in: the next link that signs in may be anybody's. */
export function endReturnWait() {
  return keyValueStorage.removeItem(WAITING_SINCE);
}

/** True while a link's code is being exchanged: nobody should be told yet that they aren't signed in. */
export const useIsReturning = create(() => false);

// Other pages take a code as well, such as that of a gift; it is theirs.
const RETURNS = new RegExp(`^${APP_SCHEME}:///?(complete|sign-in)?[?]`, 'i');
const CODE = /([?&])code=([^&#]*)&?/;

/** The link without its one-off code, and whether the code brought a session. */
export function takeReturnLink(url: string): { url: string; signedIn: Promise<boolean> } {
  const [, , written] = (RETURNS.test(url) && CODE.exec(url)) || [];
  // Read like any form field: `decodeURIComponent` would fail on a damaged one, and the start of the app with it.
  const code = new URLSearchParams(`code=${written ?? ''}`).get('code');
  if (!code) return { url, signedIn: Promise.resolve(false) };
  return { url: url.replace(CODE, '$1').replace(/[?&]$/, ''), signedIn: exchange(code) };
}

// The router and the provider's page both hand over the same link, and a code works once.
let last: { code: string; signedIn: Promise<boolean> } | undefined;

function exchange(code: string) {
  if (last?.code !== code) {
    useIsReturning.setState(true);
    last = { code, signedIn: exchangeOnce(code).finally(() => useIsReturning.setState(false)) };
  }
  return last.signedIn;
}

async function exchangeOnce(code: string) {
  const since = Number(await keyValueStorage.getItem(WAITING_SINCE));
  if (Date.now() - since > WAITS_FOR) return false;
  const { error } = await authClient.oneTimeToken.verify({ token: code });
  if (error) return false;
  await endReturnWait();
  forgetSession();
  return true;
}
