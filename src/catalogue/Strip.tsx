import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SideList } from '@/ui/lists/SideList';
import { LoadError } from '@/ui/screen/LoadError';
import { SectionHeader } from './SectionHeader';

interface StripProps<Item> {
  title: string;
  onMore?: () => void;
  query: { isLoading: boolean; isError: boolean };
  /** None before they have arrived. */
  items: readonly Item[] | undefined;
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Holds the place of one item. */
  skeleton: ReactElement;
  /** Of a row of usual items: the sections below stay where they are when these arrive. */
  height: number;
}

/** A section whose items run sideways. It goes away, title and all, when there is nothing to show. */
export function Strip<Item>({
  title,
  onMore,
  query,
  items,
  keyOf,
  renderItem,
  skeleton,
  height,
}: StripProps<Item>) {
  const { t } = useTranslation('discover');
  const header = <SectionHeader title={title} actionLabel={t('home.viewMore')} onAction={onMore} />;

  if (query.isLoading) {
    return (
      <View>
        {header}
        <View aria-busy className="flex-row gap-3 overflow-hidden px-5" style={{ height }}>
          {[0, 1, 2].map((place) => (
            <View key={place} className="shrink-0">
              {skeleton}
            </View>
          ))}
        </View>
      </View>
    );
  }
  if (items?.length) {
    return (
      <View>
        {header}
        <SideList
          data={items}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => renderItem(item, index)}
          contentContainerStyle={{ gap: 12, paddingHorizontal: 20, minHeight: height }}
          // Home has many strips, and most are never moved: what lies beyond the edge is drawn when they are.
          initialNumToRender={4}
          windowSize={3}
        />
      </View>
    );
  }
  if (!query.isError) return null;
  return (
    <View>
      {header}
      <LoadError inline />
    </View>
  );
}
