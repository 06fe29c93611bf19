import { authClient } from './authClient';

type Session = typeof authClient.$Infer.Session;

interface SignedIn {
  session: Session | null;
  token: string | null;
}

// The service's tokens live for 15 minutes. Asking anew for every request would double the waiting on a poor line.
const FRESH_FOR = 5 * 60_000;

let reading: Promise<SignedIn> | undefined;
let readAt = 0;

/** The session that the device keeps, with a token for the API. Fails when the service can't be asked. */
export function readSession(): Promise<SignedIn> {
  if (reading && Date.now() - readAt < FRESH_FOR) return reading;
  const started = read();
  reading = started;
  readAt = Date.now();
  started.catch(() => {
    if (reading === started) reading = undefined;
  });
  return started;
}

/** To be called whenever somebody has signed in or out. */
export function forgetSession() {
  reading = undefined;
}

async function read(): Promise<SignedIn> {
  let token: string | null = null;
  const { data, error } = await authClient.getSession({
    fetchOptions: {
      onSuccess: ({ response }) => {
        token = response.headers.get('set-auth-jwt');
      },
    },
  });
  if (error) throw new Error(error.message ?? 'the session could not be read');
  return { session: data, token };
}
