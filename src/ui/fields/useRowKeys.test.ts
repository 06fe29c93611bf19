import { act, renderHook } from '@testing-library/react-native';
import { useRowKeys } from './useRowKeys';

test('a row stays the same when one above it is taken out or it is moved, and a new one is no other', async () => {
  const { result, rerender } = await renderHook((count: number) => useRowKeys(count), { initialProps: 3 });
  const [, second, third] = result.current.keys;
  await act(() => result.current.takeOut(0));
  await rerender(2);
  expect(result.current.keys).toEqual([second, third]);
  await act(() => result.current.takeOut(1));
  await rerender(1);
  await act(() => result.current.add());
  await rerender(2);
  expect(result.current.keys).toEqual([second, expect.any(Number)]);
  expect(result.current.keys[1]).not.toBe(third);
  expect([0, 1].map(result.current.isAskedFor)).toEqual([false, true]);
  const [above, below] = result.current.keys;
  await act(() => result.current.move(0, 1));
  expect(result.current.keys).toEqual([below, above]);
  expect([0, 1].map(result.current.isAskedFor)).toEqual([true, false]);
});
