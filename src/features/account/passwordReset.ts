import { resetPasswordUrl } from '@/frame/links/appUrls';
import { authClient } from '@/frame/session/authClient';
import { forgetSession, readSession } from '@/frame/session/session';

/** Has a link mailed under which a new password can be set. Fails with the service's message. */
export async function requestPasswordReset(email: string) {
  const { error } = await authClient.requestPasswordReset({ email, redirectTo: resetPasswordUrl() });
  if (error) throw new Error(error.message ?? '');
}

/** Sets a new password with the token from the mailed link. Fails with the service's message. */
export async function resetPassword(reset: { newPassword: string; token: string }) {
  const { error } = await authClient.resetPassword(reset);
  if (error) throw new Error(error.message ?? '');
  // That ends the account's sessions, this device's among them.
  forgetSession();
  await readSession().catch(() => undefined);
}
