import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { useGoBack } from '@/frame/useGoBack';
import { useTheme } from '@/theme/ThemeContext';
import { LoadError } from '@/ui/LoadError';
import { ScreenHeader } from '@/ui/ScreenHeader';
import { Editor } from './editor/Editor';
import { useEditorStart } from './editor/useEditorStart';
import { rateDraftKey } from './form/rateDrafts';
import { rateFormDefaults } from './form/rateFormDefaults';
import { useReviewBasis } from './queries';

interface RateEditorScreenProps {
  modId: string;
  /** From a link; anything but a score is ignored. */
  score?: string;
}

/** Writes a review of a scenario, or changes the one that the person has. */
export function RateEditorScreen({ modId, score }: RateEditorScreenProps) {
  const { myRate, isOwnKnown, scenario, error, retry } = useReviewBasis(modId);
  const start = useEditorStart(rateDraftKey(myRate, modId), isOwnKnown);

  if (error) return <Failed error={error} onRetry={retry} />;
  if (!isOwnKnown || !scenario || !start.data) return <Loading />;
  return (
    <Editor
      key={myRate?._id ?? 'new'}
      modId={modId}
      rate={myRate}
      start={rateFormDefaults(myRate, { ...start.data, score: readScore(score) })}
      title={scenario.title}
      coverUrl={scenario.coverUrl}
      gameSystemId={scenario.gameSystem.id}
    />
  );
}

function readScore(text: string | undefined) {
  return text && /^(\d|10)$/.test(text) ? Number(text) : undefined;
}

function Loading() {
  const { colors } = useTheme();
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <ActivityIndicator size="large" color={colors.primary} />
    </View>
  );
}

function Failed({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={t('scenario:web.rate')} onBackPress={goBack} backLabel={t('common.back')} />
      <LoadError error={error} onRetry={onRetry} />
    </View>
  );
}
