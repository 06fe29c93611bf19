/*
 * Edits a list of free-text dates, one input a row, with buttons to add and remove rows. The list
 * belongs to the parent: each change goes out as a whole new array and comes back as `dates`. Only
 * the row keys are held here, by `useRowKeys`, and they have to change along with the rows.
 */
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AddRowButton } from '@/ui/fields/AddRowButton';
import { AskedInput } from '@/ui/fields/AskedInput';
import { Field } from '@/ui/fields/Field';
import { useRowKeys } from '@/ui/fields/useRowKeys';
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
  // An empty list still shows one blank input. The parent learns of that row only with the first
  // change.
  const rows = dates.length ? dates : [''];
  const { keys, isAskedFor, add, takeOut } = useRowKeys(rows.length);
  const remove = (index: number) => {
    takeOut(index);
    // Compared by place, not text, so of two equal dates only the chosen one goes.
    onChange(rows.filter((_, place) => place !== index));
  };
  return (
    <Field label={t('recruit.label_dates')}>
      <SecondTapGuard moved={rows.length} className="gap-2">
        {rows.map((date, index) => (
          <View key={keys[index]} className="flex-row items-center gap-1.5">
            <AskedInput
              isAskedFor={isAskedFor(index)}
              aria-label={`${t('recruit.label_dates')} ${index + 1}`}
              value={date}
              maxLength={DATE_LENGTH}
              placeholder={t('recruit.ph_dates')}
              onChangeText={(text) => onChange(rows.map((other, place) => (place === index ? text : other)))}
              containerClassName="w-auto flex-1"
            />
            {rows.length > 1 && (
              <SmallIconButton icon={X} label={t('recruit.remove')} onPress={() => remove(index)} />
            )}
          </View>
        ))}
      </SecondTapGuard>
      {rows.length < MOST_DATES && (
        <AddRowButton
          label={t('recruit.add_date')}
          onPress={() => {
            add();
            // Built from `rows`, so adding to an empty list yields two blank entries, as many as
            // are then on screen.
            onChange([...rows, '']);
          }}
        />
      )}
    </Field>
  );
}
