import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SearchBar } from '@/ui/fields/SearchBar';
import { useFieldFrame } from '@/ui/fields/useFieldFrame';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';
import type { ScenarioFilters } from '../filterStore';
import { useTagChoices } from '../queries';
import { ChipRow, PickerChip } from './PickerChip';
import { PickerData } from './PickerData';
import { without } from './without';

interface TagPickerProps {
  value: string[] | undefined;
  mode: ScenarioFilters['tagsMode'];
  onChange: (tags: string[] | undefined) => void;
  onModeChange: (mode: 'in' | 'all') => void;
}

export function TagPicker({ value = [], mode = 'in', onChange, onModeChange }: TagPickerProps) {
  const { t } = useTranslation('scenario');
  const [keyword, setKeyword] = useState('');
  const frame = useFieldFrame(); // what is found would open behind the keyboard
  return (
    <SecondTapGuard moved={value.length} className="gap-2.5">
      <ChipRow>
        <PickerChip selected={mode === 'in'} label={t('list.tagModeIn')} onPress={() => onModeChange('in')} />
        <PickerChip selected={mode === 'all'} label={t('list.tagModeAll')} onPress={() => onModeChange('all')} />
      </ChipRow>
      {value.length > 0 && (
        <ChipRow>
          {value.map((tag) => (
            <PickerChip key={tag} selected label={`#${tag}`} onPress={() => onChange(without(value, tag))} />
          ))}
        </ChipRow>
      )}
      <View {...frame} className="gap-2.5">
        <SearchBar placeholder={t('list.tagSearch')} debounceMs={300} onChangeText={setKeyword} />
        <PickerData query={useTagChoices(keyword.trim())}>
          {(tags) =>
            tags.length === 0 ? (
              <Text size="sm" variant="muted">
                {t('list.noResults')}
              </Text>
            ) : (
              <ChipRow>
                {tags
                  .filter((tag) => !value.includes(tag.name))
                  .map((tag) => (
                    <PickerChip
                      key={tag.id}
                      selected={false}
                      label={`${tag.name} (${tag.modCount})`}
                      onPress={() => onChange([...value, tag.name])}
                    />
                  ))}
              </ChipRow>
            )
          }
        </PickerData>
      </View>
    </SecondTapGuard>
  );
}
