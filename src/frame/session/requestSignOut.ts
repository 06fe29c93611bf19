import { authClient } from './authClient';

const PATIENCE = 5_000;

/** Asks the service to end the session. On a stalled line nobody waits for the answer for long. */
export async function requestSignOut() {
  const { error } = await authClient.signOut({ fetchOptions: { timeout: PATIENCE } });
  if (error) throw new Error(error.message);
}
