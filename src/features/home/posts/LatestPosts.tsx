import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SectionHeader } from '@/catalogue/SectionHeader';
import { useAppSettings } from '@/platform/appSettings';
import { LoadError } from '@/ui/screen/LoadError';
import { SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useLatestReviews, useLatestTopics } from '../queries';
import { LatestItem } from './LatestItem';
import { latestEntries } from './latestEntries';

/** What people wrote most recently, reviews and topics in one timeline. */
export function LatestPosts() {
  const router = useRouter();
  const { t } = useTranslation('discover');
  return (
    <View>
      <SectionHeader
        title={t('home.latestPosts')}
        actionLabel={t('home.viewMore')}
        onAction={() => router.navigate('/plaza')}
      />
      <View className="mx-6 mt-1">
        <Timeline />
      </View>
    </View>
  );
}

function Timeline() {
  const { t } = useTranslation();
  const { showReviews } = useAppSettings();
  const reviews = useLatestReviews();
  const topics = useLatestTopics();

  // Reviews read before they were switched off stay in the cache.
  const entries = latestEntries(showReviews ? reviews.data?.data : [], topics.data?.data);
  // Rows that are there stay while a list that failed is asked for again.
  const awaited = [reviews, topics].filter(({ isLoading }) => isLoading);
  if (awaited.some(({ isFetched }) => !isFetched || !entries.length)) return <LatestSkeleton />;
  if (entries.length) {
    return entries.map((entry, index) => (
      <LatestItem
        key={`${entry.kind} ${entry.data._id}`}
        entry={entry}
        isLast={index === entries.length - 1}
      />
    ));
  }
  const error = topics.error ?? (showReviews ? reviews.error : null);
  if (error) return <LoadError error={error} />;
  return <Text className="text-[13px] text-muted-foreground">{t('emptyState.empty.description')}</Text>;
}

function LatestSkeleton() {
  return (
    <View aria-busy className="gap-5">
      {[0, 1, 2].map((row) => (
        <View key={row} className="flex-row gap-3">
          <SkeletonCircle size={36} />
          <View className="flex-1">
            <SkeletonText width="52%" />
            <SkeletonText width="72%" className="mt-2.5" />
            <SkeletonText width="90%" className="mt-2" />
          </View>
        </View>
      ))}
    </View>
  );
}
