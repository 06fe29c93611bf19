import { TRPCClientError } from '@trpc/client';
import { plays, removeOnce } from './queries';

jest.mock('@/frame/api/apiClient', () => ({ apiClient: { v2: { play: { detail: { query: jest.fn() } } } } }));

const refusal = (httpStatus: number) =>
  Promise.reject(TRPCClientError.from({ error: { message: 'refused', code: -32600, data: { httpStatus } } }));

test.each([404, 403, 400])('what has left a play is removed, however the next try is refused (%i)', async (status) => {
  const play = { seats: [{ id: 'seat' }], sessions: [{ id: 'first' }] };
  jest.mocked(plays.detail.query).mockResolvedValue(play as never);
  expect(await removeOnce('play', 'second', refusal(status))).toBe(play);
  for (const id of ['seat', 'first']) await expect(removeOnce('play', id, refusal(status))).rejects.toThrow('refused');
});
