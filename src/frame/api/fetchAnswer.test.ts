import { fetchAnswer, fetchWhole } from './fetchAnswer';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a line that stalls or breaks fails in words that people can read', async () => {
  const line = jest.spyOn(globalThis, 'fetch');
  line.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(fetchAnswer('/')).rejects.toThrow('Please check your connection and try again');

  jest.useFakeTimers();
  const stall = (init?: RequestInit) =>
    new Promise<never>((_, reject) => init!.signal!.addEventListener('abort', () => reject(new Error('Aborted'))));
  line.mockImplementationOnce((_input, init) => stall(init));
  const stalled = expect(fetchAnswer('/')).rejects.toThrow('Please check your connection and try again');
  await jest.advanceTimersByTimeAsync(20_000);
  await stalled;

  line.mockImplementationOnce(async (_input, init) => ({ json: () => stall(init) }) as unknown as Response);
  const halfWay = expect(fetchWhole('/')).rejects.toThrow('Please check your connection and try again');
  await jest.advanceTimersByTimeAsync(60_000);
  await halfWay;
});
