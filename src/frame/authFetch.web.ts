import { endRememberedSession } from './endedSession';
import { fetchAnswer } from './fetchAnswer';

export const authFetch: typeof fetch = async (input, init) => {
  await endRememberedSession();
  return fetchAnswer(input, init);
};
