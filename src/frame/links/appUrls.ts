import * as Linking from 'expo-linking';
import { APP_SCHEME } from '@/platform/config';

/** The link under which the system opens the app at a path. */
export function appUrl(path: string) {
  return Linking.createURL(path, { scheme: APP_SCHEME });
}

/** Where a mailed sign-in link leads back to: members home, new accounts to their first nickname. */
export function magicLinkUrls() {
  return {
    callbackURL: appUrl('/'),
    newUserCallbackURL: appUrl('/complete'),
    errorCallbackURL: appUrl('/sign-in'),
  };
}

export function resetPasswordUrl() {
  return appUrl('/reset-password');
}
