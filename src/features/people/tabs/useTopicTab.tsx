import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { useTopicPages } from '@/features/topics/queries';
import { TopicCardSkeleton } from '@/features/topics/TopicCardSkeleton';
import { usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import type { TabRows } from './ProfileRow';

const idOf = (topic: TopicListItem) => topic._id;

export function useTopicTab(userId: string, isVisited: boolean): TabRows {
  const { t } = useTranslation('people');
  const query = useTopicPages({ filter: { author: userId } }, isVisited);
  const topics = usePageItems(query.data, idOf);
  return {
    query,
    rows: useMemo(() => topics.map((topic) => ({ kind: 'topic', id: topic._id, topic })), [topics]),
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
