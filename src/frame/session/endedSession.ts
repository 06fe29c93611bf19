import { AUTH_ORIGIN } from '@/platform/config';
import { fetchAnswer } from '../api/fetchAnswer';

const ENDED = 'orvanel_ended_session';

/**
 * The browser keeps the session in a cookie that only the service can delete. When signing out can't reach it,
 * the session's id is noted here, and it is ended before anything else is asked.
 */
export function rememberEndedSession(id: string) {
  localStorage.setItem(ENDED, id);
}

let ending: Promise<void> | undefined;

export function endRememberedSession() {
  if (!localStorage.getItem(ENDED)) return undefined;
  ending ??= end().finally(() => {
    ending = undefined;
  });
  return ending;
}

async function end() {
  const current = await ask('get-session', 'GET');
  // Somebody may have signed in since then; that session stays.
  if ((await current.json())?.session?.id === localStorage.getItem(ENDED)) await ask('sign-out', 'POST');
  localStorage.removeItem(ENDED);
}

async function ask(path: string, method: string) {
  const response = await fetchAnswer(`${AUTH_ORIGIN}/api/auth/${path}`, {
    method,
    credentials: 'include',
    headers: { 'content-type': 'application/json' },
    body: method === 'POST' ? '{}' : undefined,
  });
  if (!response.ok) throw new Error(`the last session could not be ended: ${response.status}`);
  return response;
}
