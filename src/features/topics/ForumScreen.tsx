import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TopicSortKey } from '@/contract/topic';
import { createStoredState } from '@/platform/createStoredState';
import { FilterChips } from '@/ui/fields/FilterChips';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { CreateTopicButton } from './CreateTopicButton';
import { TopicList } from './TopicList';

const FORUM_SORTS = [
  { key: 'createdAt', label: 'topic_sort_latest' },
  { key: 'commentCount', label: 'topic_sort_mostReply' },
  { key: 'likeCount', label: 'topic_sort_mostLike' },
] as const;

const useForumSort = createStoredState<TopicSortKey>('forum_sort', 'createdAt');

/** All topics, in the order that this device last had them. */
export function ForumScreen() {
  const { t } = useTranslation('forum');
  const { bottom } = useSafeAreaInsets();
  const [sort, setSort] = useForumSort();
  return (
    <Screen title={t('forum')}>
      <TopicList
        sort={sort}
        emptyText={t('topic_empty')}
        renderHeader={(total) => (
          <View className="gap-3 px-4 pb-3">
            <FilterChips
              value={sort}
              options={FORUM_SORTS.map(({ key, label }) => ({ value: key, label: t(label) }))}
              onChange={setSort}
            />
            <Text size="sm" variant="muted">
              {total === undefined ? ' ' : t('search_result', { count: total })}
            </Text>
          </View>
        )}
        bottomInset={bottom + 96}
      />
      <CreateTopicButton bottom={bottom + 20} />
    </Screen>
  );
}
