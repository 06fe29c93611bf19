import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { DateInput } from '@/ui/fields/DateInput';
import { RemoveButton } from './RemoveButton';

interface ReleaseDateFieldProps {
  /** "YYYY-MM-DD", or empty. */
  value: string;
  onChange: (date: string) => void;
}

export function ReleaseDateField({ value, onChange }: ReleaseDateFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <View className="flex-row items-center gap-1.5">
      <DateInput
        value={value}
        onChange={onChange}
        label={t('publish_at_date')}
        display={value.replaceAll('-', '/')}
        placeholder={t('select_date')}
      />
      {!!value && <RemoveButton label={t('clear_date')} onPress={() => onChange('')} />}
    </View>
  );
}
