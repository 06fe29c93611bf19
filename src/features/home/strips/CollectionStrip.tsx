import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SectionHeader } from '@/catalogue/SectionHeader';
import { Strip } from '@/catalogue/Strip';
import { useRecommendedCollections } from '@/features/collections/queries';
import { Skeleton } from '@/ui/Skeleton';
import { CollectionTile } from './CollectionTile';

export function CollectionStrip() {
  const router = useRouter();
  const { t } = useTranslation('discover');
  const query = useRecommendedCollections();
  return (
    <Strip
      title={t('home.recommendedCollections')}
      onMore={() => router.push('/collection')}
      query={query}
      items={query.data?.data}
      keyOf={(collection) => collection._id}
      renderItem={(collection) => <CollectionTile collection={collection} />}
      skeleton={<Skeleton width={120} height={164} borderRadius={16} />}
      height={HEIGHT}
    />
  );
}

const HEIGHT = 178;

/** Stands below the first sections until the rest of home is drawn, so that the page doesn't seem to end there. */
export function ComingStrip() {
  const { t } = useTranslation('discover');
  return (
    <View aria-busy>
      <SectionHeader title={t('home.recommendedCollections')} />
      <View style={{ height: HEIGHT }} />
    </View>
  );
}
