import { notifyManager, QueryClient, QueryClientProvider, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { addScreen, createScreenClient } from '@/frame/api/screenReads';
import { useAuthStore } from '@/frame/session/authStore';
import { showError } from './overlay/showError';
import { showSuccess } from './overlay/showSuccess';
import { useWrite } from './useWrite';

jest.mock('./overlay/showError', () => ({ showError: jest.fn() }));
jest.mock('./overlay/showSuccess', () => ({ showSuccess: jest.fn() }));

// As the app has it.
notifyManager.setScheduler(queueMicrotask);

const cache = new QueryClient({ defaultOptions: { queries: { staleTime: Infinity, retry: false, gcTime: Infinity } } });
afterEach(() => cache.clear());

/** What the service has, read by a screen, and how often. */
function screenOf(isShown: () => boolean) {
  const { client, asked } = createScreenClient(cache);
  addScreen({ asked, isShown });
  return function Screen({ children }: { children: ReactNode }) {
    return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
  };
}

const useRead = (path: string, read: () => unknown) =>
  useQuery({ queryKey: [['v2', ...path.split('.')]], queryFn: async () => read() });

test('a write has at once what is named and in sight, and all else when it is next shown', async () => {
  const reads = { comments: jest.fn(() => 1), topic: jest.fn(() => 1), covered: jest.fn(() => 1), timeline: jest.fn(() => 1) };
  await renderHook(() => useRead('comment.replies', reads.covered), { wrapper: screenOf(() => false) });
  const { result } = await renderHook(
    () => {
      useRead('comment.list', reads.comments);
      useRead('topic.detail', reads.topic);
      useRead('timeline.home', reads.timeline);
      return useWrite({ send: async () => 'sent', shows: ['comment'], waits: true });
    },
    { wrapper: screenOf(() => true) },
  );
  await act(() => result.current.mutateAsync());
  const times = Object.values(reads).map((read) => read.mock.calls.length);
  expect(times).toEqual([2, 1, 1, 1]);
  const isOld = (path: string) => cache.getQueryState([['v2', ...path.split('.')]])?.isInvalidated;
  expect(['comment.list', 'topic.detail', 'comment.replies', 'timeline.home'].map(isOld)).toEqual([false, true, true, false]);
});

test('what was asked for before a write is asked for once more, and its first answer counts for nothing', async () => {
  const answers: ((value: string) => void)[] = [];
  const { result } = await renderHook(
    () => ({
      list: useRead('topic.list', () => new Promise((resolve) => answers.push(resolve))),
      write: useWrite({ send: async () => 'sent', shows: ['topic.list'] }),
    }),
    { wrapper: screenOf(() => true) },
  );
  await act(async () => answers[0]!('as it opened'));
  await act(async () => void result.current.list.refetch());
  await act(async () => result.current.write.mutate());
  await act(async () => answers[1]!('as it was'));
  expect(result.current.list.data).toBe('as it opened');
  await act(async () => answers[2]!('as it is'));
  expect(answers).toHaveLength(3);
  expect(result.current.list.data).toBe('as it is');
});

test('a list that was loading more is read again once its page has come', async () => {
  const answers: ((value: string) => void)[] = [];
  const { result } = await renderHook(
    () => ({
      list: useInfiniteQuery({
        queryKey: [['v2', 'comment', 'list']],
        queryFn: () => new Promise<string>((resolve) => answers.push(resolve)),
        initialPageParam: 0,
        getNextPageParam: (_page, pages) => pages.length,
      }),
      write: useWrite({ send: async () => 'sent', shows: ['comment'], waits: true }),
    }),
    { wrapper: screenOf(() => true) },
  );
  await act(async () => answers[0]!('first'));
  await act(async () => void result.current.list.fetchNextPage());
  await act(async () => result.current.write.mutate());
  expect(answers).toHaveLength(2);
  await act(async () => answers[1]!('second'));
  await act(async () => answers[2]!('first with what was written'));
  expect(result.current.write.isPending).toBe(true);
  await act(async () => answers[3]!('second'));
  expect(result.current.list.data?.pages).toEqual(['first with what was written', 'second']);
  expect(result.current.write.isPending).toBe(false);
});

test('two presses in one instant send one thing, two things go out both, and a failed one can be sent again', async () => {
  const send = jest.fn(async (text: string) => text).mockRejectedValueOnce(new Error('lost'));
  const { result } = await renderHook(() => useWrite({ send }), { wrapper: screenOf(() => true) });
  await act(async () => {
    result.current.mutate('one');
    result.current.mutate('one');
    result.current.mutate('two');
  });
  expect(send.mock.calls.map(([text]) => text)).toEqual(['one', 'two']);
  expect(showError).toHaveBeenCalledTimes(1);
  await act(async () => result.current.mutate('one'));
  expect(send).toHaveBeenCalledTimes(3);
});

test('an answer that comes once somebody else is there is none of their business', async () => {
  const answers: (() => void)[] = [];
  const send = (_words: string) => new Promise<void>((resolve) => answers.push(resolve));
  const onWritten = jest.fn();
  const { result } = await renderHook(() => useWrite({ send, said: 'Sent', onWritten }), { wrapper: screenOf(() => true) });
  for (const personId of ['ann', 'ben']) {
    await act(async () => useAuthStore.setState({ personId: 'ann' }));
    await act(async () => result.current.mutate('words'));
    await act(async () => useAuthStore.setState({ personId }));
    await act(async () => answers.pop()!());
    expect(result.current.isSuccess).toBe(true);
  }
  expect([onWritten, showSuccess].map((said) => jest.mocked(said).mock.calls.length)).toEqual([1, 1]);
});
