import { fetchAnswer } from '../api/fetchAnswer';

/** How the authentication client reaches its service. On the phone the session lies in the client's own storage. */
export const authFetch: typeof fetch = (input, init) => fetchAnswer(input, init);
