import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CommentSection } from '@/comments/CommentSection';
import type { TopicDto } from '@/contract/topic';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useRefresh } from '@/ui/lists/useRefresh';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { TopicBody } from './detail/TopicBody';
import { TopicMenu } from './detail/TopicMenu';
import { TopicReactions } from './detail/TopicReactions';
import { TopicSkeleton } from './detail/TopicSkeleton';
import { useReadTopicAgain, useTopic } from './queries';

/** A topic of the forum with its conversation. */
export function TopicDetailScreen({ id }: { id: string }) {
  const { t } = useTranslation('forum');
  const query = useTopic(id);
  return (
    <Screen title={t('topic')} right={query.data?.canEdit && <TopicMenu topic={query.data} />}>
      <Loaded query={query} skeleton={<TopicSkeleton />}>
        {(topic) => <LoadedTopic key={topic._id} topic={topic} />}
      </Loaded>
    </Screen>
  );
}

function LoadedTopic({ topic }: { topic: TopicDto }) {
  const [isRefreshing, refresh] = useRefresh(useReadTopicAgain(topic._id));
  return (
    <>
      <FormScroll
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        // The last comment can be scrolled clear of the reactions, and a browser does so with the focused field.
        className="web:scroll-pb-[92px]"
        contentContainerClassName="pb-safe-offset-[92px]"
      >
        <TopicBody topic={topic} />
        <View className="border-t border-border p-4">
          <CommentSection targetName="Topic" targetId={topic._id} count={topic.commentCount} />
        </View>
      </FormScroll>
      <TopicReactions topic={topic} />
    </>
  );
}
