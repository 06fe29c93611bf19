import { fetchAnswer } from './fetchAnswer';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a line that stalls or breaks fails in words that people can read', async () => {
  const line = jest.spyOn(globalThis, 'fetch');
  line.mockRejectedValueOnce(new TypeError('Network request failed'));
  await expect(fetchAnswer('/')).rejects.toThrow('Please check your connection and try again');

  jest.useFakeTimers();
  line.mockImplementationOnce(
    (_input, init) => new Promise((_, reject) => init!.signal!.addEventListener('abort', () => reject(new Error('Aborted')))),
  );
  const stalled = expect(fetchAnswer('/')).rejects.toThrow('Please check your connection and try again');
  jest.advanceTimersByTime(20_000);
  await stalled;
});
