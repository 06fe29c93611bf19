import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CreateCollectionButton } from '@/features/collections/CreateCollectionButton';
import { CollectionRowSkeletons } from '@/features/collections/CollectionRowSkeletons';
import { useCollectionsOf, useMyCollections } from '@/features/collections/queries';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Text } from '@/ui/Text';
import type { TabRows } from './ProfileRow';

/** One's own collections come with the private ones. */
export function useCollectionTab(userId: string, isOwnProfile: boolean, isVisited: boolean): TabRows {
  const { t } = useTranslation('people');
  const mine = useMyCollections(isVisited && isOwnProfile);
  const theirs = useCollectionsOf(userId, isVisited && !isOwnProfile);
  const query = isOwnProfile ? mine : theirs;
  const collections = (isOwnProfile ? mine.data : theirs.data?.data) ?? [];
  const count = collections.length;
  return {
    head: (isOwnProfile || count > 0) && (
      <View className="min-h-8 flex-row items-center justify-between gap-3">
        <Text size="sm" variant="muted">
          {count > 0 && t('profile.collectionTotal', { count })}
        </Text>
        {isOwnProfile && <CreateCollectionButton />}
      </View>
    ),
    query,
    rows: collections.map((collection) => ({ kind: 'collection', id: collection._id, collection })),
    skeleton: (
      <View className="px-4">
        <CollectionRowSkeletons />
      </View>
    ),
    empty: <EmptyState title={t('profile.collectionEmpty')} />,
  };
}
