import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PLAY_LIMITS } from '@/contract/limitRules';
import { ChoiceChip } from '@/ui/fields/ChoiceChip';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { isResultPreset, RESULT_PRESETS } from '../display/playVocabulary';
import { useResultLabel } from '../display/ResultBadge';

/** How it ended for somebody: one of the usual ways, or in their own words. */
export function ResultField({ value, onChange }: { value: string; onChange: (value: string) => void }) {
  const { t } = useTranslation('people');
  const labelOf = useResultLabel();
  return (
    <Field label={t('play.result')} hint={t('play.optional')}>
      <View className="flex-row flex-wrap gap-2">
        {RESULT_PRESETS.map((preset) => (
          <ChoiceChip
            key={preset}
            label={labelOf(preset)}
            active={value === preset}
            onPress={() => onChange(value === preset ? '' : preset)}
          />
        ))}
      </View>
      <Input
        aria-label={t('play.result')}
        value={isResultPreset(value) ? '' : value}
        onChangeText={onChange}
        maxLength={PLAY_LIMITS.result}
        placeholder={t('play.result_custom')}
      />
    </Field>
  );
}
