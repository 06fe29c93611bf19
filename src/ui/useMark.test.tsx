import { act, renderHook } from '@testing-library/react-native';
import { useMark } from './useMark';

/** A service that answers when told to, and a button that shows what it has. */
async function button(options: { rests?: boolean } = {}) {
  const sent: boolean[] = [];
  const answers: ((isFine: boolean) => void)[] = [];
  const onRefused = jest.fn();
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
      onRefused,
      ...options,
    }),
  );
  return {
    sent,
    onRefused,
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
  expect([like.isShown(), like.isPending(), like.onRefused.mock.calls.length]).toEqual([false, false, 1]);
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
