import { authClient } from './authClient';

export type SocialProvider = 'google' | 'github' | 'discord' | 'twitter';

/** Leaves for the provider's page. The app starts anew when that leads back, already signed in. */
export async function socialSignIn(provider: SocialProvider, callbackURL: string) {
  const { error } = await authClient.signIn.social({
    provider,
    callbackURL,
    newUserCallbackURL: '/complete',
    errorCallbackURL: '/sign-in',
  });
  if (error) return { error };
  // The page is being left: whatever followed here would flash up for a moment.
  return new Promise<never>(() => undefined);
}
