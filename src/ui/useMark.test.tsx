import { notifyManager, QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { addScreen, createScreenClient } from '@/frame/api/screenReads';
import { useMark } from './useMark';

const cache = new QueryClient({ defaultOptions: { queries: { staleTime: Infinity, gcTime: Infinity } } });
const { client, asked } = createScreenClient(cache);
addScreen({ asked, isShown: () => true });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
afterEach(() => cache.clear());

// As the app has it.
notifyManager.setScheduler(queueMicrotask);

/** A service that answers when told to, and a button that shows what it has. */
async function button(options: { rests?: boolean } = {}) {
  const sent: boolean[] = [];
  const answers: ((isFine: boolean) => void)[] = [];
  const onFailed = jest.fn();
  let stored = false;
  const { result, rerender } = await renderHook(() =>
    useMark({
      name: 'like:1',
      value: stored,
      send(value) {
        sent.push(value);
        return new Promise<void>((resolve, reject) => {
          answers.push((isFine) => {
            if (isFine) stored = value;
            (isFine ? resolve : reject)();
          });
        });
      },
      reads: ['follow'],
      onFailed,
      ...options,
    }),
    { wrapper },
  );
  return {
    sent,
    onFailed,
    tap: () => act(async () => result.current.set((isLiked) => !isLiked)),
    answer: async (isFine = true) => {
      await act(async () => answers.shift()!(isFine));
      await rerender(undefined);
    },
    isShown: () => result.current.value,
    isPending: () => result.current.isPending,
  };
}

test('quick taps show at once, go out one at a time, and the last one counts', async () => {
  const like = await button();
  await like.tap();
  await like.tap();
  await like.tap();
  expect([like.isShown(), like.sent]).toEqual([true, [true]]);
  await like.answer();
  expect([like.isShown(), like.isPending(), like.sent]).toEqual([true, false, [true]]);

  await like.tap();
  await like.tap();
  await like.answer();
  expect([like.isShown(), like.sent]).toEqual([true, [true, false, true]]);
  await like.answer();
  expect([like.isShown(), like.isPending()]).toEqual([true, false]);
});

test('a refusal brings back what the service has, and says so', async () => {
  const like = await button();
  await like.tap();
  await like.answer(false);
  expect([like.isShown(), like.isPending(), like.onFailed.mock.calls.length]).toEqual([false, false, 1]);
  await like.tap();
  await like.answer();
  expect(like.isShown()).toBe(true);
});

test('a button that rests takes no tap until the last one is through', async () => {
  const like = await button({ rests: true });
  await like.tap();
  await like.tap();
  expect([like.isShown(), like.sent]).toEqual([true, [true]]);
  await like.answer();
});

test('after a lost answer, all that shows the mark tells whether it has arrived', async () => {
  const readList = jest.fn(async () => 'list');
  await renderHook(() => useQuery({ queryKey: [['v2', 'follow', 'followers']], queryFn: readList }), { wrapper });
  const follow = await button();
  await follow.tap();
  await follow.answer();
  expect(readList).toHaveBeenCalledTimes(1);
  await follow.tap();
  await follow.answer(false);
  expect(readList).toHaveBeenCalledTimes(2);
});
