import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CommentSection } from '@/comments/CommentSection';
import type { TopicDto } from '@/contract/topic';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useRefresh } from '@/ui/lists/useRefresh';
import { ForumScreen } from '@/ui/screen/ForumScreen';
import { LoadError } from '@/ui/screen/LoadError';
import { TopicBody } from './detail/TopicBody';
import { TopicMenu } from './detail/TopicMenu';
import { TopicReactions } from './detail/TopicReactions';
import { TopicSkeleton } from './detail/TopicSkeleton';
import { useReadTopicAgain, useTopic } from './queries';

/** A topic of the forum with its conversation. */
export function TopicDetailScreen({ id }: { id: string }) {
  const { t } = useTranslation('forum');
  const { data: topic, error, refetch } = useTopic(id);
  return (
    <ForumScreen title={t('topic')} right={topic?.canEdit && <TopicMenu topic={topic} />}>
      {topic ? (
        <LoadedTopic key={topic._id} topic={topic} />
      ) : error ? (
        <LoadError error={error} onRetry={() => void refetch()} />
      ) : (
        <TopicSkeleton />
      )}
    </ForumScreen>
  );
}

function LoadedTopic({ topic }: { topic: TopicDto }) {
  const [isRefreshing, refresh] = useRefresh(useReadTopicAgain(topic._id));
  return (
    <>
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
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
      </KeyboardAvoidingView>
      <TopicReactions topic={topic} />
    </>
  );
}
