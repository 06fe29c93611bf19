import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AddRowButton } from '@/ui/fields/AddRowButton';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { RemoveRowButton } from '@/ui/fields/RemoveRowButton';

const MOST_DATES = 5;
const DATE_LENGTH = 40;

interface DatesFieldProps {
  dates: string[];
  onChange: (dates: string[]) => void;
}

/** Days to choose from, in people's own words. */
export function DatesField({ dates, onChange }: DatesFieldProps) {
  const { t } = useTranslation('scenario');
  const rows = dates.length ? dates : [''];
  return (
    <Field label={t('recruit.label_dates')}>
      {rows.map((date, index) => (
        <View key={index} className="flex-row items-center gap-1.5">
          <Input
            aria-label={`${t('recruit.label_dates')} ${index + 1}`}
            value={date}
            maxLength={DATE_LENGTH}
            placeholder={t('recruit.ph_dates')}
            onChangeText={(text) => onChange(rows.map((other, place) => (place === index ? text : other)))}
            containerClassName="w-auto flex-1"
          />
          {rows.length > 1 && (
            <RemoveRowButton
              count={rows.length}
              label={t('recruit.remove')}
              onPress={() => onChange(rows.filter((_, place) => place !== index))}
            />
          )}
        </View>
      ))}
      {rows.length < MOST_DATES && (
        <AddRowButton label={t('recruit.add_date')} onPress={() => onChange([...rows, ''])} />
      )}
    </Field>
  );
}
