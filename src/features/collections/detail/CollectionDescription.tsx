import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { Text } from '@/ui/Text';

interface CollectionDescriptionProps {
  collection: CollectionDto;
  onAdd: () => void;
}

/** Three lines of it, and all of it for those who press. */
export function CollectionDescription({ collection: { description, canEdit }, onAdd }: CollectionDescriptionProps) {
  const { t } = useTranslation('people');
  const [isExpanded, setIsExpanded] = useState(false);
  if (description) {
    return (
      <Pressable role="button" aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <Text numberOfLines={isExpanded ? undefined : 3} className="text-[15px] leading-[22px]">
          {description}
        </Text>
      </Pressable>
    );
  }
  if (!canEdit) return <Text variant="muted">{t('collection.noDescription')}</Text>;
  return (
    <Pressable role="button" hitSlop={12} onPress={onAdd} className="self-start active:opacity-70">
      <Text weight="medium" className="text-primary">
        {t('collection.addDescription')}
      </Text>
    </Pressable>
  );
}
