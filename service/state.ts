import { addSampleAccounts } from './auth/accounts';
import { createAuth } from './auth/createAuth';
import type { Mail } from './auth/mail';
import { createDb } from './samples/createDb';
import { Rules } from './Rules';
import type { Settings } from './settings';
import { ObjectStore } from './storage/ObjectStore';

/** A call of the API, as tests read it. */
export interface ApiCall {
  procedure: string;
  input: unknown;
  headers: Record<string, string>;
  userId: string | null;
  /** The same for all calls of one HTTP request. */
  batch: number;
}

export type State = Awaited<ReturnType<typeof freshState>>;

/** All that the service keeps, as at start. A reset replaces it whole, so nothing can be forgotten. */
export async function freshState(settings: Settings) {
  const db = createDb(settings);
  const mails: Mail[] = [];
  const calls: ApiCall[] = [];
  const auth = await createAuth(settings, db.users, mails);
  await addSampleAccounts(auth, db.users);
  return { db, auth, mails, calls, rules: new Rules(), store: new ObjectStore(settings.origin) };
}
