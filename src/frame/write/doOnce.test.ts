import { TRPCClientError } from '@trpc/client';
import { deleteOnce } from './doOnce';

const OFFLINE = 0;
const failure = (httpStatus: number) =>
  httpStatus === OFFLINE
    ? new Error('offline')
    : new TRPCClientError('Refused', { result: { error: { data: { httpStatus } } } } as never);

test.each([
  ['has gone', 404, 404],
  ['has gone', 409, 400],
  ['has gone', 403, null],
  ['is there', 409, { id: 'own' }],
  ['is there', 404, OFFLINE],
  ['is there', 400, 429],
  // Guests are refused what is private.
  ['is there', 401, 404],
  ['is there', OFFLINE, 404],
])('what can’t be deleted %s: %j, and %j when it is read', async (outcome, status, found) => {
  const error = failure(status);
  const find = async () => {
    if (typeof found === 'number') throw failure(found);
    return found;
  };
  const deleting = deleteOnce(Promise.reject(error), find);
  await (outcome === 'has gone' ? deleting : expect(deleting).rejects.toBe(error));
});
