import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterChip } from '@/ui/fields/FilterChip';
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
      <View className="flex-row flex-wrap gap-2">
        {COMMENT_SORT_OPTIONS.map((option) => (
          <FilterChip
            key={option.key}
            label={t(option.labelKey)}
            active={option === sort}
            onPress={() => onChange(option)}
          />
        ))}
      </View>
    </View>
  );
}
