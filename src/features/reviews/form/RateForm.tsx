import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { RestingFields } from '@/ui/fields/RestingFields';
import { Text } from '@/ui/Text';
import { RATE_VIEWS } from '../rateVocabulary';
import { PlayDetailsSection } from './PlayDetailsSection';
import type { ChangeValues, RateFormValues } from './RateFormValues';
import { RateRulesLink } from './RateRulesLink';
import { RateTagPicker } from './RateTagPicker';
import { RateToggles } from './RateToggles';
import { RemarkInput } from './RemarkInput';
import { ScoreInput } from './ScoreInput';
import { ViewSegmented } from './ViewSegmented';

interface RateFormProps {
  rate: Rate | null;
  gameSystemId: string;
  values: RateFormValues;
  onChange: ChangeValues;
  /** Under way with what was chosen until then. Only the text may go on: its draft keeps what didn't go out. */
  isSending: boolean;
}

export function RateForm({ rate, gameSystemId, values, onChange, isSending }: RateFormProps) {
  const { t } = useTranslation('scenario');
  const resting = { isResting: isSending, keepsKeyboard: true, className: 'gap-6' };
  return (
    <View className="gap-6">
      <RestingFields {...resting}>
        <ScoreInput size={40} value={values.rate} onChange={(score) => onChange({ rate: score })} />
        <ViewSegmented value={values.view} onChange={(view) => onChange({ view })} />
        <Section title={t('editor.tags_label')}>
          <RateTagPicker
            gameSystemId={gameSystemId}
            gm={values.view === RATE_VIEWS.KP}
            score={values.rate}
            value={values.tags}
            onChange={(tags) => onChange({ tags })}
          />
        </Section>
      </RestingFields>
      <Section title={t('editor.text_label')}>
        <RemarkInput rate={rate} value={values.remark} onChange={(remark) => onChange({ remark })} />
      </Section>
      <RestingFields {...resting}>
        {values.view !== RATE_VIEWS.OB && <PlayDetailsSection value={values} onChange={onChange} />}
        <View className="gap-3.5">
          <RateToggles rate={rate} values={values} onChange={onChange} />
          <RateRulesLink />
        </View>
      </RestingFields>
    </View>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-2.5">
      <Text weight="semibold" className="text-[13px] text-ink-500">
        {title}
      </Text>
      {children}
    </View>
  );
}
