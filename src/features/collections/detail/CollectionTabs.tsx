import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Segmented } from '@/ui/fields/Segmented';
import { SmallButton } from '@/ui/SmallButton';

export type CollectionTab = 'items' | 'comments';

interface CollectionTabsProps {
  tab: CollectionTab;
  onChange: (tab: CollectionTab) => void;
  itemCount: number;
  commentCount: number;
  isEditing: boolean;
  /** Absent for those who may not, and while there is nothing to put in order. */
  onEdit?: (isEditing: boolean) => void;
}

export function CollectionTabs({ tab, onChange, itemCount, commentCount, isEditing, onEdit }: CollectionTabsProps) {
  const { t } = useTranslation(['people', 'translation']);
  return (
    <View className="flex-row items-center gap-3 p-4">
      <Segmented<CollectionTab>
        value={tab}
        options={[
          { value: 'items', label: `${t('collection.itemsTab')} (${itemCount})` },
          { value: 'comments', label: `${t('collection.comments')} (${commentCount})` },
        ]}
        onChange={onChange}
        uneven
        style={{ flex: 1 }}
      />
      {tab === 'items' && onEdit && (
        <SmallButton
          variant={isEditing ? 'primary' : 'outline'}
          label={t(isEditing ? 'collection.done' : 'translation:common.edit')}
          onPress={() => onEdit(!isEditing)}
        />
      )}
    </View>
  );
}
