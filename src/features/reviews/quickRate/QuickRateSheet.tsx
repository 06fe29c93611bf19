import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { showError } from '@/ui/overlay/showError';
import { LoadError } from '@/ui/screen/LoadError';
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
  /** Another one for every opening: each begins with a fresh form. */
  formKey: number;
  onClose: () => void;
}

/** A review in two taps, over whatever is on screen. */
export function QuickRateSheet({ modId, visible, score, formKey, onClose }: QuickRateSheetProps) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { myRate, isRated, isOwnKnown, scenario, error, retry } = useReviewBasis(modId, visible);
  const lastView = useLastView(formKey, visible);
  const { submit, isSubmitting } = useRateSubmit({ rate: myRate, modId, onDone: onClose });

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
        <LoadError error={error} onRetry={retry} />
      ) : isOwnKnown && scenario && lastView.data !== undefined ? (
        <QuickRateForm
          key={`${myRate?._id} ${formKey}`}
          rate={myRate}
          gameSystemId={scenario.gameSystem.id}
          start={rateFormDefaults(myRate, { score, lastView: lastView.data })}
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

function useLastView(formKey: number, isEnabled: boolean) {
  // Several sheets stand on one page, and each keeps what it read: none may start from another's.
  const id = useId();
  return useQuery({
    queryKey: ['rate-last-view', id, formKey],
    queryFn: () => readLastRateView().catch(() => null),
    enabled: isEnabled,
    staleTime: 0,
    gcTime: 0,
  });
}

function Pending() {
  const { colors } = useTheme();
  return (
    <View className="h-80 items-center justify-center">
      <ActivityIndicator size="large" color={colors.primary} />
    </View>
  );
}
