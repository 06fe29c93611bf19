import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { TopicList } from '@/features/topics/TopicList';
import { FilterChip } from '@/ui/fields/FilterChip';
import { useTabScrollToTop } from '@/ui/lists/useTabScrollToTop';
import { SelectionDialog } from '@/ui/overlay/SelectionDialog';

const PLAZA_TOPIC_SORTS = {
  createdAt: 'topic.sortOptions.newest',
  likeCount: 'topic.sortOptions.mostLiked',
  commentCount: 'topic.sortOptions.mostCommented',
} as const;
type SortKey = keyof typeof PLAZA_TOPIC_SORTS;
const SORT_KEYS = Object.keys(PLAZA_TOPIC_SORTS) as SortKey[];

/** Begins with the newest each time: unlike the forum it remembers no order. */
export function PlazaTopics({ bottomInset }: { bottomInset: number }) {
  const { t } = useTranslation();
  const [sort, setSort] = useState<SortKey>('createdAt');
  const [isChoosing, setIsChoosing] = useState(false);
  const list = useRef<FlashListRef<TopicListItem>>(null);
  useTabScrollToTop(list);
  return (
    <>
      <View className="flex-row px-5 pt-3 pb-1.5">
        <FilterChip opensMenu label={t(PLAZA_TOPIC_SORTS[sort])} onPress={() => setIsChoosing(true)} />
      </View>
      <TopicList
        key={sort}
        ref={list}
        sort={sort}
        emptyText={t('topic.empty')}
        sideInset={20}
        skeletonCount={5}
        bottomInset={bottomInset}
      />
      <SelectionDialog
        visible={isChoosing}
        title={t('topic.sort')}
        options={SORT_KEYS.map((key) => ({ value: key, label: t(PLAZA_TOPIC_SORTS[key]) }))}
        selectedValue={sort}
        onSelect={(key) => {
          setSort(key);
          setIsChoosing(false);
        }}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}
