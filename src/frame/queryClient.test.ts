import { onlineManager } from '@tanstack/react-query';
import { queryClient } from './queryClient';

afterAll(() => queryClient.clear());

test('without a connection reading and writing fail, in place of waiting for one', async () => {
  onlineManager.setOnline(false);
  const fail = () => Promise.reject(new Error('Failed to fetch'));
  const reading = queryClient.fetchQuery({ queryKey: ['anything'], queryFn: fail, retry: false });
  await expect(reading).rejects.toThrow('Failed to fetch');
  const writing = queryClient.getMutationCache().build(queryClient, { mutationFn: fail }).execute(undefined);
  await expect(writing).rejects.toThrow('Failed to fetch');
});
