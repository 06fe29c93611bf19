import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PagedList } from '@/ui/lists/PagedList';
import type { PagedQuery } from '@/ui/lists/PagedQuery';
import { idOf, usePageItems, type Identified } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';

interface FoundListProps<Find> {
  query: PagedQuery & { data: { pages: readonly { data: readonly Find[] }[] } | undefined };
  renderFind: (find: Find) => ReactElement;
  /** Holds the place of one find. */
  skeleton: ReactElement;
  /** What is said when there is none; an element in place of that. */
  empty: string | ReactElement;
  /** Above the finds, also while there are none. */
  header?: ReactElement;
}

/** All finds of one kind. */
export function FoundList<Find extends Identified>({ query, renderFind, skeleton, empty, header }: FoundListProps<Find>) {
  const { t } = useTranslation('discover');
  return (
    <PagedList
      query={query}
      items={usePageItems(query.data, idOf)}
      keyOf={idOf}
      renderItem={({ item }) => <View className="px-4 py-1.5">{renderFind(item)}</View>}
      ListHeaderComponent={header}
      skeleton={
        <View aria-busy className="gap-3 px-4 py-1.5">
          {[0, 1, 2, 3, 4].map((place) => (
            <View key={place}>{skeleton}</View>
          ))}
        </View>
      }
      empty={
        typeof empty === 'string' ? (
          <EmptyState type="search" title={empty} description={t('search.emptyHint')} />
        ) : (
          empty
        )
      }
      onRefresh={null}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="on-drag"
      contentContainerClassName="pb-safe-offset-4"
    />
  );
}
