import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { RelatedLink } from '@/contract/mod';
import { AddRowButton } from '@/ui/fields/AddRowButton';
import { AskedInput } from '@/ui/fields/AskedInput';
import { Input } from '@/ui/fields/Input';
import { useRowKeys } from '@/ui/fields/useRowKeys';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import type { Change } from '../state/createScenarioForm';
import { EditedRow } from './EditedRow';
import { append, changeAt, removeAt } from './listEdits';
import { RemoveButton } from './RemoveButton';

interface RelatedLinksFieldProps {
  value: RelatedLink[];
  onChange: Change<RelatedLink[]>;
}

export function RelatedLinksField({ value, onChange }: RelatedLinksFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { keys, isAskedFor, add, takeOut } = useRowKeys(value.length);
  const remove = (index: number) => {
    takeOut(index);
    onChange(removeAt(index));
  };
  return (
    <SecondTapGuard moved={value.length} className="gap-2.5">
      {value.map(({ name, url }, index) => {
        const change = (changes: Partial<RelatedLink>) => onChange(changeAt(index, changes));
        return (
          <EditedRow key={keys[index]} field={`relatedLinks.${index}`}>
            <View className="flex-row items-center gap-2">
              <View className="flex-1 gap-2">
                <AskedInput
                  isAskedFor={isAskedFor(index)}
                  aria-label={t('scenario_link_name')}
                  placeholder={t('scenario_link_name')}
                  value={name}
                  onChangeText={(text) => change({ name: text })}
                />
                <Input
                  aria-label={t('scenario_link_url')}
                  placeholder={t('scenario_link_url')}
                  autoCapitalize="none"
                  keyboardType="url"
                  value={url}
                  onChangeText={(text) => change({ url: text.trim() })}
                />
              </View>
              <RemoveButton onPress={() => remove(index)} />
            </View>
          </EditedRow>
        );
      })}
      <AddRowButton
        label={t('add_link')}
        onPress={() => {
          add();
          onChange(append({ name: '', url: '' }));
        }}
      />
    </SecondTapGuard>
  );
}
