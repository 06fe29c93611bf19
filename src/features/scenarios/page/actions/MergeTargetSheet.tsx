import { useDeferredValue, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { ScenarioRowCard } from '@/catalogue/ScenarioRowCard';
import type { ModListItem } from '@/contract/mod';
import { SearchBar } from '@/ui/fields/SearchBar';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { LoadError } from '@/ui/screen/LoadError';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { useScenarioMatches } from '../queries';

interface MergeTargetSheetProps {
  visible: boolean;
  onClose: () => void;
  /** The scenario that is never offered. */
  excludeId: string;
  /** Runs once the sheet has finished hiding, so it may open another one. */
  onPick: (scenario: ModListItem) => void;
}

/** Finds one scenario by its name. What was typed is there again when the sheet opens anew. */
export function MergeTargetSheet({ visible, onClose, excludeId, onPick }: MergeTargetSheetProps) {
  const { t } = useTranslation('scenario');
  const [text, setText] = useState('');
  const keyword = useDeferredValue(text.trim());
  const picked = useRef<ModListItem>(undefined);
  const pick = (scenario: ModListItem) => {
    picked.current = scenario;
    onClose();
  };
  const handleHidden = () => {
    const scenario = picked.current;
    picked.current = undefined;
    if (scenario) onPick(scenario);
  };
  return (
    <ContentSheet
      visible={visible}
      onClose={onClose}
      onModalHide={handleHidden}
      title={t('web.scenario_search')}
      height="85%"
    >
      <View className="gap-3">
        <SearchBar
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- people open the sheet to write here
          autoFocus
          initialText={text}
          debounceMs={0}
          onChangeText={setText}
          placeholder={t('web.scenario_search_placeholder')}
        />
        <Results keyword={keyword} excludeId={excludeId} onPick={pick} />
      </View>
    </ContentSheet>
  );
}

/** The card by itself would open the scenario. */
const ONLY_A_PICTURE = { 'aria-hidden': true, inert: true };

interface ResultsProps {
  keyword: string;
  excludeId: string;
  onPick: (scenario: ModListItem) => void;
}

function Results({ keyword, excludeId, onPick }: ResultsProps) {
  const { t } = useTranslation('scenario');
  const { data, error, isLoading } = useScenarioMatches(keyword);
  if (isLoading) return <Spinner className="mt-6" />;
  if (error && !data) return <LoadError inline error={error} />;
  const scenarios = data?.data.filter(({ _id }) => _id !== excludeId) ?? [];
  if (scenarios.length === 0) {
    return (
      <Text size="sm" className="text-muted-foreground">
        {t(keyword ? 'web.no_results' : 'web.scenario_search_hint')}
      </Text>
    );
  }
  return scenarios.map((scenario) => (
    <Pressable
      key={scenario._id}
      role="button"
      aria-label={scenario.title}
      onPress={() => onPick(scenario)}
      className="active:opacity-80"
    >
      <View {...ONLY_A_PICTURE} style={{ pointerEvents: 'none' }}>
        <ScenarioRowCard scenario={scenario} />
      </View>
    </Pressable>
  ));
}
