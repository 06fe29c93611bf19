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

/** Fails with the service's message. The account's other sessions end with the old password. */
export async function changePassword(change: { currentPassword: string; newPassword: string }) {
  const { error } = await authClient.changePassword({ ...change, revokeOtherSessions: true });
  if (error) throw new Error(error.message ?? '');
  // This device goes on with a new session.
  forgetSession();
}

/** Whether the signed-in member has a password. Those who came by a mailed link or a provider have none. */
export async function hasPassword() {
  const { data, error } = await authClient.listAccounts();
  if (error) throw new Error(error.message ?? '');
  return data.some(({ providerId }) => providerId === 'credential');
}
