import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SmallButton } from '@/ui/SmallButton';
import { PORTION } from './markdown/portions';

interface PortionsProps<Item> {
  items: Item[];
  effort: (item: Item) => number;
  children: (item: Item, index: number) => ReactNode;
}

/** Draws the beginning of a very long text, and more of it on request: the whole at once would freeze a phone. */
export function Portions<Item>({ items, effort, children }: PortionsProps<Item>) {
  const { t } = useTranslation();
  const [portions, setPortions] = useState(1);
  const shown = items.slice(0, countWithin(portions * PORTION, items.map(effort)));
  return (
    <>
      {shown.map(children)}
      {shown.length < items.length && (
        <View className="items-center py-2">
          <SmallButton label={t('common.expand')} onPress={() => setPortions(portions + 1)} />
        </View>
      )}
    </>
  );
}

/** How many items it takes to fill the room. */
function countWithin(room: number, efforts: number[]) {
  let count = 0;
  for (let filled = 0; filled < room && count < efforts.length; count += 1) filled += efforts[count]!;
  return count;
}
