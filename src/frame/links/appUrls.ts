import * as Linking from 'expo-linking';
import { APP_SCHEME } from '@/platform/config';

/** The link under which the system opens the app at a path. */
export function appUrl(path: string) {
  return Linking.createURL(path, { scheme: APP_SCHEME });
}

const onTheWayTo = (page: string, path: string) => `${appUrl(path)}?${new URLSearchParams({ next: page })}`;

/** Where new accounts choose their first nickname, on the way to a page. */
export const nicknameUrl = (page: string) => onTheWayTo(page, '/complete');

/** Where a mailed sign-in link leads back to: members to the page they came from, new accounts first to a nickname. */
export function magicLinkUrls(page: string) {
  return {
    callbackURL: onTheWayTo(page, '/sign-in'),
    newUserCallbackURL: nicknameUrl(page),
    errorCallbackURL: appUrl('/sign-in'),
  };
}

export function resetPasswordUrl() {
  return appUrl('/reset-password');
}
