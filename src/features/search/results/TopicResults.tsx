import { useTranslation } from 'react-i18next';
import { TopicCard } from '@/features/topics/TopicCard';
import { TopicCardSkeleton } from '@/features/topics/TopicCardSkeleton';
import { useFoundTopics } from '../queries';
import { FoundList } from './FoundList';

export function TopicResults({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  return (
    <FoundList
      query={useFoundTopics(keyword)}
      renderFind={(topic) => <TopicCard topic={topic} />}
      skeleton={<TopicCardSkeleton />}
      empty={t('search.noTopic')}
    />
  );
}
