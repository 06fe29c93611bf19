import { useTranslation } from 'react-i18next';
import type { CollectionDto, CollectionItem, CollectionModItem } from '@/contract/collection';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useMark } from '@/ui/useMark';

/** The scenarios of a collection as their owner puts them in order. Each change goes out at once, as a whole list. */
export function useItemOrder(collection: CollectionDto, loaded: CollectionModItem[]) {
  const { t } = useTranslation('people');
  const { client, v2 } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const input = { id: collection._id };
  const inOrder = (ids: string[]) => ids.flatMap((id) => loaded.find(({ _id }) => _id === id) ?? []);

  const { value, isPending, set } = useMark({
    name: `order:${input.id}`,
    value: loaded.map(({ _id }) => _id),
    async send(ids, before) {
      const items = [...ids.map(asItem), ...unlisted(collection.items, before)];
      await client.v2.collection.updateItems.mutate({ ...input, items });
      showSuccess(t(ids.length < before.length ? 'collection.itemRemoved' : 'collection.orderUpdated'));
      // An answer on its way would bring back what was there before.
      await Promise.all([v2.collection.items.cancel(input), v2.collection.detail.cancel(input)]);
      v2.collection.items.setData(input, inOrder(ids));
      v2.collection.detail.setData(input, (shown) => shown && { ...shown, items });
      void refreshAfter('changeCollection');
    },
    rests: true,
  });

  return {
    items: inOrder(value),
    isSaving: isPending,
    move: (id: string, by: 1 | -1) =>
      set((ids) => {
        const others = ids.filter((other) => other !== id);
        others.splice(ids.indexOf(id) + by, 0, id);
        return others;
      }),
    remove: (id: string) => set((ids) => ids.filter((other) => other !== id)),
  };
}

const asItem = (id: string): CollectionItem => ({ targetName: 'Mod', targetId: id });

/** What the page doesn't list, such as reviews and topics, stays in the collection. */
const unlisted = (all: CollectionItem[], listed: string[]) =>
  all.filter(({ targetName, targetId }) => targetName !== 'Mod' || !listed.includes(targetId));
