import { fetchAnswer } from '../api/fetchAnswer';
import { endRememberedSession } from './endedSession';

export const authFetch: typeof fetch = async (input, init) => {
  await endRememberedSession();
  return fetchAnswer(input, init);
};
