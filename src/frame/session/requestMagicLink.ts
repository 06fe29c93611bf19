import { magicLinkUrls } from '../links/appUrls';
import { authClient } from './authClient';
import { awaitReturnLink } from './returnLink';

/** Has a sign-in link mailed. For an unknown address the link makes the account. Fails with the service's message. */
export async function requestMagicLink(email: string) {
  await awaitReturnLink();
  const { error } = await authClient.signIn.magicLink({ email, ...magicLinkUrls() });
  if (error) throw new Error(error.message ?? '');
}
