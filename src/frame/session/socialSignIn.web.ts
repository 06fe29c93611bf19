import { appUrl, nicknameUrl } from '../links/appUrls';
import { authClient } from './authClient';

export type SocialProvider = 'google' | 'github' | 'discord' | 'twitter';

/** Leaves for the provider's page. The app starts anew when that leads back, already signed in. */
export async function socialSignIn(provider: SocialProvider, callbackURL: string) {
  const { error } = await authClient.signIn.social({
    provider,
    callbackURL: appUrl(callbackURL),
    newUserCallbackURL: nicknameUrl(callbackURL),
    errorCallbackURL: appUrl('/sign-in'),
  });
  if (error) return { error };
  // The page is being left: whatever followed here would flash up for a moment. Back shows it again as it was.
  return new Promise<{ error?: undefined }>((resolve) => {
    window.addEventListener('pageshow', () => resolve({}), { once: true });
  });
}
