import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useOpening } from '@/frame/write/useOpening';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { showError } from '@/ui/overlay/showError';
import { LoadError } from '@/ui/screen/LoadError';
import { Spinner } from '@/ui/Spinner';
import { handToEditor, rateDraftKey, readLastRateView } from '../form/rateDrafts';
import { rateFormDefaults } from '../form/rateFormDefaults';
import type { QuickValues, RateEdit } from '../form/RateFormValues';
import { useRateSubmit } from '../form/useRateSubmit';
import { useReviewBasis } from '../queries';
import { QuickRateForm } from './QuickRateForm';

interface QuickRateSheetProps {
  modId: string;
  visible: boolean;
  /** Takes the place of the saved score. */
  score?: number;
  onClose: () => void;
}

/** A review in two taps, over whatever is on screen. It wants another `key` for every opening. */
export function QuickRateSheet({ modId, visible, score, onClose }: QuickRateSheetProps) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { myRate, isRated, isOwnKnown, scenario, error } = useReviewBasis(modId, visible);
  const lastView = useOpening(modId, () => readLastRateView().catch(() => null), visible);
  // What becomes of the review meanwhile, be it by an answer that got lost, changes nothing under somebody's hands.
  const [form, setForm] = useState<{ rate: Rate | null; start: RateEdit }>();
  if (!form && visible && isOwnKnown && lastView.data !== undefined) {
    setForm({ rate: myRate, start: rateFormDefaults(myRate, { score, lastView: lastView.data }) });
  }
  const { submit, isSubmitting } = useRateSubmit({ rate: form ? form.rate : myRate, modId, onDone: onClose });

  async function writeText(edit: RateEdit<QuickValues>) {
    try {
      await handToEditor(rateDraftKey(modId), edit);
    } catch (error) {
      showError(error);
      throw error;
    }
    onClose();
    router.push({ pathname: '/rate/create', params: { modId } });
  }

  return (
    <ContentSheet
      visible={visible}
      onClose={onClose}
      title={t(isRated ? 'web.editRate' : 'web.rate')}
      height="88%"
    >
      {error ? (
        <LoadError error={error} />
      ) : form && scenario ? (
        <QuickRateForm
          {...form}
          gameSystemId={scenario.gameSystem.id}
          onSubmit={submit}
          onWriteText={writeText}
          isSubmitting={isSubmitting}
        />
      ) : (
        <Pending />
      )}
    </ContentSheet>
  );
}

function Pending() {
  return (
    <View className="h-80 items-center justify-center">
      <Spinner size="large" />
    </View>
  );
}
