import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { RelatedLink } from '@/contract/mod';
import { AddRowButton } from '@/ui/fields/AddRowButton';
import { AskedInput } from '@/ui/fields/AskedInput';
import { Input } from '@/ui/fields/Input';
import { useRowKeys } from '@/ui/fields/useRowKeys';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { useFormValue } from '../state/useScenarioFormState';
import { EditedRow } from './EditedRow';
import { append, changeAt, removeAt } from './listEdits';
import { RemoveButton } from './RemoveButton';

export function RelatedLinksField() {
  const [links, setLinks] = useFormValue('relatedLinks');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { keys, isAskedFor, add, takeOut } = useRowKeys(links.length);
  const remove = (index: number) => {
    takeOut(index);
    setLinks(removeAt(index));
  };
  return (
    <SecondTapGuard moved={links.length} className="gap-2.5">
      {links.map(({ name, url }, index) => {
        const change = (changes: Partial<RelatedLink>) => setLinks(changeAt(index, changes));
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
          setLinks(append({ name: '', url: '' }));
        }}
      />
    </SecondTapGuard>
  );
}
