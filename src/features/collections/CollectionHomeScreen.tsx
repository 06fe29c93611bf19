import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Segmented } from '@/ui/fields/Segmented';
import { PagedList } from '@/ui/lists/PagedList';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';
import { Heading, Text } from '@/ui/Text';
import { CollectionRow } from './CollectionRow';
import { CollectionRowSkeletons } from './CollectionRowSkeletons';
import { CreateCollectionButton } from './CreateCollectionButton';
import { COMMUNITY_TABS, communityRows, type CommunityTab } from './home/communityTabs';
import { Editorial } from './home/Editorial';
import { useCollectionPages, useRecommendedCollections } from './queries';

/** The editors' picks, and what the community gathers. */
export function CollectionHomeScreen() {
  const { t } = useTranslation(['people', 'translation']);
  const [tab, setTab] = useState<CommunityTab>('popular');
  const { title, input, isChart } = COMMUNITY_TABS[tab];
  const recommended = useRecommendedCollections();
  const pages = useCollectionPages(input);
  const loaded = usePageItems(pages.data, idOf);
  const rows = communityRows(tab, loaded, recommended.data?.data ?? []);
  return (
    <Screen title={t('collection.title')}>
      <PagedList
        // A chart ends with its first page.
        query={{ ...pages, hasNextPage: pages.hasNextPage && !isChart }}
        items={rows}
        keyOf={idOf}
        choice={tab}
        onRefresh={null}
        ListHeaderComponent={
          <View className="gap-[18px] pb-3">
            <View className="flex-row items-center gap-3">
              <Text size="sm" variant="muted" className="flex-1">
                {t('collection.listDescription')}
              </Text>
              <CreateCollectionButton variant="primary" />
            </View>
            <Editorial query={recommended} />
            <Heading size="lg" className="font-extrabold">
              {t(title)}
            </Heading>
            <Segmented<CommunityTab>
              uneven
              value={tab}
              options={TABS.map((value) => ({ value, label: t(COMMUNITY_TABS[value].label) }))}
              onChange={setTab}
            />
          </View>
        }
        skeleton={<CollectionRowSkeletons />}
        empty={<EmptyState title={t('community.feedEmpty')} />}
        renderItem={({ item, index }) => (
          <View className="pb-3">
            <CollectionRow collection={item} rank={isChart ? index + 1 : undefined} />
          </View>
        )}
        contentContainerClassName="px-4 pt-4 pb-safe-offset-6"
      />
    </Screen>
  );
}

const TABS = Object.keys(COMMUNITY_TABS) as CommunityTab[];
