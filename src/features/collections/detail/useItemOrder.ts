import { useTranslation } from 'react-i18next';
import type { CollectionDto, CollectionItem, CollectionModItem } from '@/contract/collection';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { mergedList } from '@/frame/write/mergedList';
import { useOutdateNamed } from '@/frame/write/outdate';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useMark } from '@/ui/useMark';

/**
 * The scenarios of a collection as their owner puts them in order. Each change goes out at once, onto the list as it is by
 * then: they may collect on another device, and the page doesn't list reviews and topics.
 */
export function useItemOrder({ _id: id }: CollectionDto, loaded: CollectionModItem[]) {
  const { t } = useTranslation('people');
  const { v2 } = apiHooks.useUtils();
  const outdate = useOutdateNamed();
  const inOrder = (ids: string[]) => ids.flatMap((one) => loaded.find(({ _id }) => _id === one) ?? []);

  const { value, isPending, set } = useMark({
    name: `order:${id}`,
    value: loaded.map(({ _id }) => _id),
    reads: ['collection'],
    async send(ids, before) {
      const newest = await apiClient.v2.collection.detail.query({ id });
      const items = mergedList(before.map(asItem), ids.map(asItem), newest.items);
      await apiClient.v2.collection.updateItems.mutate({ id, items });
      showSuccess(t(ids.length < before.length ? 'collection.itemRemoved' : 'collection.orderUpdated'));

      outdate('collection');
      const readAgain = outdate('collection.items');
      v2.collection.detail.setData({ id }, { ...newest, items });
      const listed = items.flatMap(({ targetName, targetId }) => (targetName === 'Mod' ? targetId : []));
      // Only the service can show what was collected elsewhere.
      if (inOrder(listed).length === listed.length) v2.collection.items.setData({ id }, inOrder(listed));
      await readAgain();
    },
    rests: true,
  });

  return {
    items: inOrder(value),
    isSaving: isPending,
    move: (moved: string, by: 1 | -1) =>
      set((ids) => {
        const others = ids.filter((other) => other !== moved);
        others.splice(ids.indexOf(moved) + by, 0, moved);
        return others;
      }),
    remove: (removed: string) => set((ids) => ids.filter((other) => other !== removed)),
  };
}

const asItem = (id: string): CollectionItem => ({ targetName: 'Mod', targetId: id });
