import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { startStandIn } from '../../../test/standIn';

const mockPush = jest.fn();
const mockNavigation = { isReady: () => false, addListener: () => () => undefined, getCurrentRoute: () => undefined };
jest.mock('expo-router', () => ({
  useRouter: () => ({ push: mockPush }),
  useNavigationContainerRef: () => mockNavigation,
}));

let standIn: Awaited<ReturnType<typeof startStandIn>>;
beforeAll(async () => {
  standIn = await startStandIn();
});
afterAll(() => standIn.stop());

test('a card opens by a call, follows its member, and gives way to the next', async () => {
  // Loaded only now: the modules read the stand-in's address as they load.
  const { UserCardHost } = require('./UserCardHost') as typeof import('./UserCardHost');
  const { showUserCard } = require('@/ui/people/showUserCard') as typeof import('@/ui/people/showUserCard');
  const { OverlayRoot } = require('@/ui/overlay/OverlayRoot') as typeof import('@/ui/overlay/OverlayRoot');
  const { ApiProvider } = require('@/frame/api/ApiProvider') as typeof import('@/frame/api/ApiProvider');
  const { apiClient } = require('@/frame/api/apiClient') as typeof import('@/frame/api/apiClient');
  const { useAuthStore } = require('@/frame/session/authStore') as typeof import('@/frame/session/authStore');
  const idOf = async (keyword: string) => (await apiClient.v2.user.search.query({ keyword })).data[0]!._id;
  const [ada, minato] = [await idOf('ada'), await idOf('minato')];

  const queryClient = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: 0 }, mutations: { gcTime: 0 } },
  });
  await render(
    <GestureHandlerRootView>
      <QueryClientProvider client={queryClient}>
        <ApiProvider queryClient={queryClient}>
          <OverlayRoot>
            <UserCardHost />
          </OverlayRoot>
        </ApiProvider>
      </QueryClientProvider>
    </GestureHandlerRootView>,
  );

  await act(() => showUserCard(ada));
  await screen.findByText('@ada');
  await fireEvent.press(screen.getByText('Follow'));
  expect(mockPush).not.toHaveBeenCalled(); // nobody knows yet who is there
  await act(() => useAuthStore.getState().initialize());
  expect(mockPush).toHaveBeenLastCalledWith('/(auth)/sign-in');
  await waitFor(() => expect(screen.queryByText('@ada', { includeHiddenElements: true })).toBeNull());

  await act(() => useAuthStore.getState().login({ email: 'newcomer@example.com', password: 'orvanel-demo' }));
  await act(() => showUserCard(ada));
  await fireEvent.press(await screen.findByText('Follow'));
  await screen.findByText('Unfollow');

  await act(() => showUserCard(minato));
  await screen.findByText('@minato');
  expect(screen.queryByText('@ada')).toBeNull();
  await fireEvent.press(screen.getByText('View Profile'));
  expect(mockPush).toHaveBeenLastCalledWith({ pathname: '/user/[id]', params: { id: minato } });
});
