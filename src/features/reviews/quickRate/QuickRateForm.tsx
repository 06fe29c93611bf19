import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { Button } from '@/ui/Button';
import { PlayDetailsSection } from '../form/PlayDetailsSection';
import { withoutPlayIfObserver } from '../form/rateFormDefaults';
import type { QuickValues, RateEdit, RateFormValues } from '../form/RateFormValues';
import { RateTagPicker } from '../form/RateTagPicker';
import { RateToggles } from '../form/RateToggles';
import { ScoreInput } from '../form/ScoreInput';
import { ViewSegmented } from '../form/ViewSegmented';
import { RATE_VIEWS } from '../rateVocabulary';
import { WriteTextBox } from './WriteTextBox';

interface QuickRateFormProps {
  rate: Rate | null;
  gameSystemId: string;
  start: RateEdit;
  onSubmit: (edit: RateEdit<QuickValues>) => void;
  /** Hands over to the editor; fails when the values couldn't be kept for it. */
  onWriteText: (edit: RateEdit<QuickValues>) => Promise<void>;
  isSubmitting: boolean;
}

export function QuickRateForm({ rate, gameSystemId, start, onSubmit, onWriteText, isSubmitting }: QuickRateFormProps) {
  const { t } = useTranslation('scenario');
  const [{ opened, values }, setEdit] = useState(start);
  const [isOpening, setIsOpening] = useState(false);
  const change = (changes: Partial<RateFormValues>) =>
    setEdit((edit) => ({ opened, values: { ...edit.values, ...changes } }));
  const { remark, ...others } = values;
  const edit: RateEdit<QuickValues> = { opened, values: withoutPlayIfObserver(others) };

  async function writeText() {
    setIsOpening(true);
    await onWriteText(edit).catch(() => setIsOpening(false));
  }

  return (
    // It rests while it is sent: what is picked by then would be lost.
    <View className="gap-5" style={{ pointerEvents: isSubmitting ? 'none' : 'auto' }}>
      <ScoreInput size={40} value={values.rate} onChange={(score) => change({ rate: score })} />
      <ViewSegmented value={values.view} onChange={(view) => change({ view })} />
      <RateTagPicker
        gameSystemId={gameSystemId}
        gm={values.view === RATE_VIEWS.KP}
        score={values.rate}
        value={values.tags}
        onChange={(tags) => change({ tags })}
      />
      <WriteTextBox remark={remark} opening={isOpening} disabled={isSubmitting} onPress={() => void writeText()} />
      {values.view !== RATE_VIEWS.OB && <PlayDetailsSection value={values} onChange={change} />}
      <RateToggles rate={rate} values={values} onChange={change} />
      <Button isLoading={isSubmitting} disabled={isOpening} onPress={() => onSubmit(edit)}>
        {t('Rate.publish')}
      </Button>
    </View>
  );
}
