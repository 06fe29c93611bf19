import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/Text';

const MOST_DATES = 5;
const DATE_LENGTH = 40;

interface DatesFieldProps {
  dates: string[];
  onChange: (dates: string[]) => void;
}

/** Days to choose from, in people's own words. */
export function DatesField({ dates, onChange }: DatesFieldProps) {
  const { t } = useTranslation('scenario');
  const { colors } = useTheme();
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
            <Pressable
              role="button"
              aria-label={t('recruit.remove')}
              hitSlop={8}
              onPress={() => onChange(rows.filter((_, place) => place !== index))}
              className="p-1.5 active:opacity-70"
            >
              <X size={16} color={colors.ink500} />
            </Pressable>
          )}
        </View>
      ))}
      {rows.length < MOST_DATES && (
        <Pressable
          role="button"
          hitSlop={12}
          onPress={() => onChange([...rows, ''])}
          className="flex-row items-center gap-1.5 self-start active:opacity-70"
        >
          <Plus size={15} color={colors.textAccent} />
          <Text weight="semibold" color={colors.textAccent} className="text-[14px]">
            {t('recruit.add_date')}
          </Text>
        </Pressable>
      )}
    </Field>
  );
}
