import { onlineManager, QueryObserver } from '@tanstack/react-query';
import { queryClient } from './queryClient';

let mockReport: (state: { isConnected: boolean }) => void;
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: false }),
  addNetworkStateListener(report: typeof mockReport) {
    mockReport = report;
    return { remove: () => undefined };
  },
}));

afterAll(() => queryClient.clear());

test('without a connection reading and writing fail, in place of waiting for one', async () => {
  onlineManager.setOnline(false);
  const fail = () => Promise.reject(new Error('Failed to fetch'));
  const reading = queryClient.fetchQuery({ queryKey: ['anything'], queryFn: fail, retry: false });
  await expect(reading).rejects.toThrow('Failed to fetch');
  const writing = queryClient.getMutationCache().build(queryClient, { mutationFn: fail }).execute(undefined);
  await expect(writing).rejects.toThrow('Failed to fetch');
});

test('what a phone could not load without a line loads when it has one', async () => {
  queryClient.mount();
  const ask = jest.fn().mockRejectedValueOnce(new Error('Failed to fetch')).mockResolvedValue('here');
  const page = new QueryObserver(queryClient, { queryKey: ['page'], queryFn: ask, retry: false });
  const stateIs = (status: string) =>
    new Promise<void>((resolve) => page.subscribe((result) => result.status === status && resolve()));
  await stateIs('error');
  mockReport({ isConnected: true });
  await stateIs('success');
  page.destroy();
});
