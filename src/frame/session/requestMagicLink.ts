import { magicLinkUrls } from '../links/appUrls';
import { authClient } from './authClient';
import { awaitReturnLink } from './returnLink';

/**
 * Has a sign-in link mailed, which leads to a page of the app. For an unknown address the link makes the account. Fails
 * with the service's message.
 */
export async function requestMagicLink(email: string, page = '/') {
  await awaitReturnLink();
  const { error } = await authClient.signIn.magicLink({ email, ...magicLinkUrls(page) });
  if (error) throw new Error(error.message ?? '');
}
