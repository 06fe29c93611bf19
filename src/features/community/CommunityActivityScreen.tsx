import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FeedFilter } from '@/contract/contribution';
import { FilterChips } from '@/ui/fields/FilterChips';
import { PagedList } from '@/ui/lists/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { FeedLine } from './feed/FeedLine';
import { FeedSkeleton } from './feed/FeedSkeleton';
import { ListNote } from './ListNote';
import { useActivity } from './queries';

const FILTERS: readonly FeedFilter[] = ['all', 'mod', 'rate'];

/** All that people do for the catalogue, the latest first. */
export function CommunityActivityScreen() {
  const { t } = useTranslation('forum');
  const [filter, setFilter] = useState<FeedFilter>('all');
  return (
    <Screen title={t('community_hub_activity')}>
      <FilterChips
        className="px-4 py-3"
        value={filter}
        options={FILTERS.map((value) => ({ value, label: t(`community_filter_${value}`) }))}
        onChange={setFilter}
      />
      <Feed key={filter} filter={filter} />
    </Screen>
  );
}

function Feed({ filter }: { filter: FeedFilter }) {
  const { t } = useTranslation('forum');
  const { query, items } = useActivity(filter);
  return (
    <PagedList
      query={query}
      items={items}
      keyOf={({ id }) => id}
      renderItem={({ item }) => <FeedLine item={item} />}
      skeleton={<FeedSkeleton rows={8} />}
      empty={<ListNote>{t('community_feed_empty')}</ListNote>}
      footer={
        <Text size="xs" className="py-4 text-muted-foreground">
          {t('community_feed_note')}
        </Text>
      }
      onRefresh={null}
      contentContainerClassName="px-4 pb-safe-offset-8"
    />
  );
}
