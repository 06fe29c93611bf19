import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterChips } from '@/ui/fields/FilterChips';
import { Text } from '@/ui/Text';
import { COMMENT_SORT_OPTIONS, type CommentSort } from './commentSorts';

interface SortBarProps {
  count?: number;
  sort: CommentSort;
  onChange: (sort: CommentSort) => void;
}

export function SortBar({ count, sort, onChange }: SortBarProps) {
  const { t } = useTranslation('forum');
  return (
    <View className="gap-3">
      <Text role="heading" weight="semibold">
        {count === undefined ? t('comments') : `${count} ${t('comments', { count })}`}
      </Text>
      <FilterChips
        value={sort}
        options={COMMENT_SORT_OPTIONS.map((value) => ({ value, label: t(value.labelKey) }))}
        onChange={onChange}
      />
    </View>
  );
}
