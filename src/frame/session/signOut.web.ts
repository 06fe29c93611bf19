import { authClient } from './authClient';
import { rememberEndedSession } from './endedSession';
import { requestSignOut } from './requestSignOut';
import { readSession } from './session';

/** Ends the session, or sees to it that it ends with the next request when the service can't be reached. */
export async function signOut() {
  const signedIn = await readSession().catch(() => null);
  try {
    await requestSignOut();
  } catch (error) {
    if (signedIn?.session) rememberEndedSession(signedIn.session.session.id);
    const session = authClient.$store.atoms.session;
    session?.set({ ...session.get(), data: null });
    throw error;
  }
}
