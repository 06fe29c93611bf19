import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTopicPages } from '@/features/topics/queries';
import { TopicCardSkeleton } from '@/features/topics/TopicCardSkeleton';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import type { TabRows } from './ProfileRow';

export function useTopicTab(userId: string, isVisited: boolean): TabRows {
  const { t } = useTranslation('people');
  const query = useTopicPages({ filter: { author: userId } }, isVisited);
  const topics = usePageItems(query.data, idOf);
  return {
    query,
    rows: topics.map((topic) => ({ kind: 'topic', id: topic._id, topic })),
    skeleton: (
      <View className="gap-3 p-4">
        {[0, 1, 2].map((place) => (
          <TopicCardSkeleton key={place} />
        ))}
      </View>
    ),
    empty: <EmptyState title={t('profile.topicEmpty')} />,
  };
}
