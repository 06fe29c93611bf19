import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Input } from '@/ui/fields/Input';
import { EditorField } from '../EditorField';
import { FormField } from '../form/FormField';
import { FormValue } from '../form/FormValue';

/** The least and the most players, each of them left open if need be. */
export function PlayerCountFields() {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <View className="flex-row items-start gap-3">
      <View className="flex-1">
        <EditorField label={t('min_player')}>
          <FormValue name="minPlayer">
            {(count, onChange) => <CountInput label={t('min_player')} count={count} onChange={onChange} />}
          </FormValue>
        </EditorField>
      </View>
      <View className="flex-1">
        <FormField field="maxPlayer" label={t('max_player')}>
          <FormValue name="maxPlayer">
            {(count, onChange) => <CountInput label={t('max_player')} count={count} onChange={onChange} />}
          </FormValue>
        </FormField>
      </View>
    </View>
  );
}

interface CountInputProps {
  label: string;
  count: number | null;
  onChange: (count: number | null) => void;
}

function CountInput({ label, count, onChange }: CountInputProps) {
  const change = (text: string) => {
    const digits = text.replace(/\D/g, '');
    onChange(digits ? Number(digits) : null);
  };
  return <Input aria-label={label} keyboardType="number-pad" value={count?.toString() ?? ''} onChangeText={change} />;
}
