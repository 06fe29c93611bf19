import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { DateInput } from '@/ui/fields/DateInput';
import { useFormValue } from '../state/useScenarioFormState';
import { RemoveButton } from './RemoveButton';

export function ReleaseDateField() {
  const [date, setDate] = useFormValue('releaseDate');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <View className="flex-row items-center gap-1.5">
      <DateInput
        value={date}
        onChange={setDate}
        label={t('publish_at_date')}
        display={date.replaceAll('-', '/')}
        placeholder={t('select_date')}
      />
      {!!date && <RemoveButton label={t('clear_date')} onPress={() => setDate('')} />}
    </View>
  );
}
