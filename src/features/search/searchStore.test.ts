import type { UserDto } from '@/contract/user';
import { storage } from '@/platform/storage';

/** The store of a fresh start, with what the device remembers. */
async function start() {
  jest.resetModules();
  const { useSearchStore } = require('./searchStore') as typeof import('./searchStore');
  useSearchStore.getState().initialize();
  await new Promise((resolve) => setTimeout(resolve, 10));
  return useSearchStore.getState;
}

test('the newest searches come first, each once, and survive a restart', async () => {
  const search = await start();
  for (const word of ['fog', 'sea', ' fog ', 'Fog', '  ']) await search().addToHistory(word);
  expect(search().history).toEqual(['Fog', 'fog', 'sea']);
  await search().removeFromHistory('fog');
  expect((await start())().history).toEqual(['Fog', 'sea']);

  for (let number = 1; number <= 20; number += 1) await search().addToHistory(`word ${number}`);
  const remembered = (await start())().history;
  expect([remembered.length, remembered[0], remembered.at(-1)]).toEqual([20, 'word 20', 'word 1']);
  await search().clearHistory();
  await expect(storage.getSearchHistory()).resolves.toEqual([]);
});

test('a search made while the old ones are still being read joins them', async () => {
  const search = await start();
  await search().clearHistory();
  for (const word of ['fog', 'sea']) await search().addToHistory(word);

  jest.resetModules();
  const { useSearchStore } = require('./searchStore') as typeof import('./searchStore');
  useSearchStore.getState().initialize();
  await useSearchStore.getState().addToHistory('fog');
  expect(useSearchStore.getState().history).toEqual(['fog', 'sea']);
  expect((await start())().history).toEqual(['fog', 'sea']);
});

test('the next person on the device gets none of the last one’s searches', async () => {
  const search = await start();
  await search().clearHistory();
  const { useAuthStore } = require('@/frame/session/authStore') as typeof import('@/frame/session/authStore');
  const signIn = async (_id?: string) => {
    useAuthStore.setState({ user: _id ? ({ _id } as UserDto) : null });
    await new Promise((resolve) => setTimeout(resolve, 10));
    return search().history;
  };
  await signIn('mira');
  await search().addToHistory('fog');
  expect([await signIn(), await signIn('wren'), await signIn('mira')]).toEqual([[], [], ['fog']]);
});

test.each([['{"not'], ['{"a":1}'], ['null']])('a damaged list (%s) is an empty one', async (text) => {
  const { keyValueStorage } = require('@/platform/keyValueStorage') as typeof import('@/platform/keyValueStorage');
  await keyValueStorage.setItem('orvanel_search_history', text);
  const search = await start();
  expect(search().history).toEqual([]);
  await search().addToHistory('sea');
  expect((await start())().history).toEqual(['sea']);
});
