import { authClient } from './authClient';

/** Ends the session. On the phone the client deletes it before it asks the service, so it is gone either way. */
export async function signOut() {
  const { error } = await authClient.signOut();
  if (error) throw new Error(error.message);
}
