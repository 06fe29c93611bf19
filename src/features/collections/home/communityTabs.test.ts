import type { CollectionDto } from '@/contract/collection';
import { communityRows } from './communityTabs';

/** Named after how many items it has. */
const collection = (count: number) => ({ _id: `${count}`, items: Array.from({ length: count }) }) as unknown as CollectionDto;

test.each([
  ['popular', '1, 9, 5, 6, 2'],
  ['recent', '9, 6, 7'],
  ['all', '1, 9, 5, 6, 2, 7, 3'],
] as const)('the tab "%s" leaves out what the editors recommend, and shows %s', (tab, shown) => {
  const loaded = [8, 1, 9, 5, 6, 2, 7, 3].map(collection);
  expect(communityRows(tab, loaded, [collection(8)]).map(({ _id }) => _id).join(', ')).toBe(shown);
});
