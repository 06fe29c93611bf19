import { authClient } from './authClient';
import { keepsSession } from './keepsSession';

type Session = typeof authClient.$Infer.Session;

/** What was asked for must not go out as somebody else. */
export class OtherPerson extends Error {}

interface SignedIn {
  session: Session | null;
  token: string | null;
}

// The service's tokens live for 15 minutes. Asking anew for every request would double the waiting on a poor line.
const FRESH_FOR = 5 * 60_000;
const USABLE_FOR = 14 * 60_000;

let known: { signedIn: SignedIn; at: number } | undefined;
let reading: Promise<SignedIn> | undefined;
let tellOfChange = (_isSomebody: boolean) => {};

/**
 * The session that the device keeps, with a token for the API. Fails when the service can't be asked. A token that
 * still works is used while the next one is on its way, so that a poor moment makes nobody a guest.
 */
export async function readSession(): Promise<SignedIn> {
  const age = known ? Date.now() - known.at : Infinity;
  if (known && age < FRESH_FOR) return known.signedIn;
  reading ??= renew(known?.signedIn.session?.user.id);
  return known && age < USABLE_FOR ? known.signedIn : reading;
}

/** To be called whenever somebody has signed in or out. */
export function forgetSession() {
  known = undefined;
  reading = undefined;
}

/**
 * A session may end elsewhere, as with a new password, or in another tab of the browser become another person's. Whoever
 * still counts on it is told here.
 */
export function onSessionChange(tell: (isSomebody: boolean) => void) {
  tellOfChange = tell;
}

function renew(userId?: string) {
  const at = Date.now();
  const started = read().then((signedIn) => {
    const { session } = signedIn;
    if (!userId || !session || session.user.id === userId) return signedIn;
    // What one person tapped must not be written as the other.
    if (reading === started) reading = undefined;
    known = undefined;
    tellOfChange(true);
    throw new OtherPerson();
  });
  const end = (signedIn?: SignedIn) => {
    if (reading !== started) return; // somebody has signed in or out since
    reading = undefined;
    if (signedIn) known = { signedIn, at };
    if (signedIn && !signedIn.session) tellOfChange(false);
  };
  started.then(end, () => end());
  return started;
}

async function read(): Promise<SignedIn> {
  if (!(await keepsSession())) return { session: null, token: null };
  let token: string | null = null;
  const { data, error } = await authClient.getSession({
    fetchOptions: {
      onSuccess: ({ response }) => {
        token = response.headers.get('set-auth-jwt');
      },
    },
  });
  if (error) throw new Error(error.message ?? '');
  return { session: data, token };
}
