import { QueryClient } from '@tanstack/react-query';
import { patchCache } from './patchCache';

test('a patched answer that is due to be read again stays due', async () => {
  const cache = new QueryClient();
  const list = [['v2', 'rate', 'list'], { type: 'query' }];
  const topics = [['v2', 'topic', 'list'], { type: 'query' }];
  cache.setQueryData(list, 1);
  cache.setQueryData(topics, 1);
  await cache.invalidateQueries({ queryKey: [['v2', 'rate']] });

  patchCache(cache, ['v2', 'rate'], (data) => Number(data) + 1);
  expect([cache.getQueryData(list), cache.getQueryData(topics)]).toEqual([2, 1]);
  expect(cache.getQueryState(list)?.isInvalidated).toBe(true);
  cache.clear();
});
