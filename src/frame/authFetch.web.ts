import { endRememberedSession } from './endedSession';

export const authFetch: typeof fetch = async (input, init) => {
  await endRememberedSession();
  return fetch(input, init);
};
