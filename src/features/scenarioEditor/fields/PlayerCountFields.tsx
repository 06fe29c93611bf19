import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Input } from '@/ui/fields/Input';
import { EditorField } from '../EditorField';
import { useFormValue } from '../state/useScenarioFormState';

/** The least and the most players, each of them left open if need be. */
export function PlayerCountFields() {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <View className="flex-row items-start gap-3">
      <View className="flex-1">
        <EditorField label={t('min_player')}>
          <CountInput name="minPlayer" label={t('min_player')} />
        </EditorField>
      </View>
      <View className="flex-1">
        <EditorField field="maxPlayer" label={t('max_player')}>
          <CountInput name="maxPlayer" label={t('max_player')} />
        </EditorField>
      </View>
    </View>
  );
}

function CountInput({ name, label }: { name: 'minPlayer' | 'maxPlayer'; label: string }) {
  const [count, setCount] = useFormValue(name);
  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    setCount(digits ? Number(digits) : null);
  };
  return <Input aria-label={label} keyboardType="number-pad" value={count?.toString() ?? ''} onChangeText={change} />;
}
