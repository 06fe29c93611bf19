import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Input } from '@/ui/fields/Input';
import type { RecruitFields } from '../model/recruitFields';

const LIMITS = { duration: 24, players: 24, tools: 40, conditions: 60, contact: 40, qr: 300 };

interface TextFieldsProps {
  value: RecruitFields;
  onChange: (changed: Partial<RecruitFields>) => void;
}

export function TextFields({ value, onChange }: TextFieldsProps) {
  const { t } = useTranslation('scenario');
  const input = (field: keyof typeof LIMITS) => ({
    value: value[field],
    maxLength: LIMITS[field],
    onChangeText: (text: string) => onChange({ [field]: text }),
  });
  // Who looks for somebody to lead the game tells who is there already.
  const [players, example] = value.role === 'pl' ? (['label_players', 'ph_players'] as const) : (['label_party', 'ph_party'] as const);
  return (
    <>
      <View className="flex-row items-end gap-3">
        <Input
          {...input('duration')}
          label={t('recruit.field_duration')}
          placeholder={t('recruit.ph_duration')}
          containerClassName="w-auto flex-[3]"
        />
        <Input
          {...input('players')}
          label={t(`recruit.${players}`)}
          placeholder={t(`recruit.${example}`)}
          containerClassName="w-auto flex-[2]"
        />
      </View>
      <Input {...input('tools')} label={t('recruit.label_tools')} placeholder={t('recruit.ph_tools')} />
      <Input {...input('conditions')} label={t('recruit.label_conditions')} placeholder={t('recruit.ph_conditions')} />
      <Input {...input('contact')} label={t('recruit.field_contact')} placeholder={t('recruit.ph_contact')} />
      <Input
        {...input('qr')}
        label={t('recruit.field_qr')}
        placeholder={t('recruit.ph_qr')}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
      />
    </>
  );
}
