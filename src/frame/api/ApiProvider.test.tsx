import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startStandIn } from '../../../test/standIn';

let standIn: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
  standIn = await startStandIn();
});
afterAll(() => standIn.stop());

test('the cache follows the language and the user, and never repeats what is still on its way', async () => {
  // Loaded only now: the modules read the stand-in's address as they load.
  const { ApiProvider } = require('./ApiProvider') as typeof import('./ApiProvider');
  const { apiHooks } = require('./apiHooks') as typeof import('./apiHooks');
  const { useCurrentUser } = require('../session/currentUser') as typeof import('../session/currentUser');
  const { useAuthStore } = require('../session/authStore') as typeof import('../session/authStore');
  const { useLanguageStore } = require('@/i18n/languageStore') as typeof import('@/i18n/languageStore');

  function Screen() {
    const random = apiHooks.v2.module.random.useQuery({});
    apiHooks.v2.module.random.useQuery({ keyword: '' });
    const user = useCurrentUser();
    return (
      <Text>
        {random.data ? 'loaded' : 'loading'} for {user.data?.email ?? 'a guest'}
      </Text>
    );
  }
  const queryClient = new QueryClient({ defaultOptions: { queries: { staleTime: 300_000, retry: false, gcTime: 0 } } });
  await standIn.control('rules', { procedure: 'v2.module.random', times: 2, delayMs: 200 });
  await render(
    <QueryClientProvider client={queryClient}>
      <ApiProvider queryClient={queryClient}>
        <Screen />
      </ApiProvider>
    </QueryClientProvider>,
  );
  await screen.findByText('loaded for a guest');
  expect(await asked()).toEqual(['en 1', 'en 1']);

  await act(() => useLanguageStore.getState().setLanguage('ja'));
  await waitFor(async () => expect(await asked()).toEqual(['en 1', 'en 1', 'ja 2', 'ja 2']));
  await act(() => useLanguageStore.getState().setLanguage('ja'));

  await act(() => useAuthStore.getState().login({ email: 'reader@example.com', password: 'orvanel-demo' }));
  await screen.findByText('loaded for reader@example.com');

  // The next one to sign in must not find what was asked for the last, even for a moment.
  await standIn.control('rules', { procedure: 'v2.module.random', times: 2, delayMs: 300 });
  await act(() => useAuthStore.getState().logout());
  expect(screen.getByText('loading for a guest')).toBeTruthy();
  await screen.findByText('loaded for a guest');
  const calls = await standIn.control('requests');
  expect(calls.at(-1).headers.authorization).toBeUndefined();

  async function asked() {
    const requests: { procedure: string; batch: number; headers: Record<string, string> }[] =
      await standIn.control('requests');
    const batches = [...new Set(requests.map(({ batch }) => batch))];
    return requests.map(({ headers, batch }) => `${headers['accept-language']} ${batches.indexOf(batch) + 1}`);
  }
});
