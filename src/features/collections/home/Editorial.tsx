import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Skeleton } from '@/ui/Skeleton';
import { Heading, Text } from '@/ui/Text';
import { CollectionRow } from '../CollectionRow';
import type { useRecommendedCollections } from '../queries';
import { HeroCard } from './HeroCard';

/** What the editors picked. Without it, be it that the line is poor, the page goes on with the community's. */
export function Editorial({ query: { data, isPending } }: { query: ReturnType<typeof useRecommendedCollections> }) {
  const { t } = useTranslation('people');
  if (isPending) return <Skeleton width="100%" height={260} borderRadius={16} />;
  const [hero, ...others] = data?.data ?? [];
  if (!hero) return null;
  return (
    <View className="gap-3">
      <Text weight="bold" className="text-[13px] text-primary">
        {t('collection.editorialEyebrow')}
      </Text>
      <Heading className="font-extrabold">{t('collection.editorialHeadline')}</Heading>
      <HeroCard collection={hero} />
      {others.length > 0 && (
        <Text role="heading" weight="bold" className="mt-2">
          {t('collection.picksTitle')}
        </Text>
      )}
      {others.slice(0, 2).map((collection) => (
        <CollectionRow key={collection._id} collection={collection} />
      ))}
    </View>
  );
}
