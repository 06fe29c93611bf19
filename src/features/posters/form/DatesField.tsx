import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AddRowButton } from '@/ui/fields/AddRowButton';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { SmallIconButton } from '@/ui/SmallIconButton';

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
      <SecondTapGuard moved={rows.length} className="gap-2">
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
              <SmallIconButton
                icon={X}
                label={t('recruit.remove')}
                onPress={() => onChange(rows.filter((_, place) => place !== index))}
              />
            )}
          </View>
        ))}
      </SecondTapGuard>
      {rows.length < MOST_DATES && (
        <AddRowButton label={t('recruit.add_date')} onPress={() => onChange([...rows, ''])} />
      )}
    </Field>
  );
}
