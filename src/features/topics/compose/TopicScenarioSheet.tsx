import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ModSummaryRow } from '@/catalogue/ModSummaryRow';
import type { ModListItem } from '@/contract/mod';
import { SearchBar } from '@/ui/fields/SearchBar';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';
import { useScenarioSearch } from '../queries';

interface TopicScenarioSheetProps {
  visible: boolean;
  onClose: () => void;
  onPick: (scenario: ModListItem) => void;
}

/** Finds the scenario that a topic is about. What was looked for is there again when the sheet opens anew. */
export function TopicScenarioSheet({ visible, onClose, onPick }: TopicScenarioSheetProps) {
  const { t } = useTranslation('forum');
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const pick = (scenario: ModListItem) => {
    onPick(scenario);
    onClose();
  };
  return (
    <ContentSheet visible={visible} onClose={onClose} title={t('topic_add_related_mod')} height="85%">
      <View className="gap-3">
        <SearchBar
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- people open the sheet to write here
          autoFocus
          initialText={text}
          debounceMs={0}
          onChangeText={setText}
          onSubmit={(submitted) => setKeyword(submitted.trim())}
          placeholder={t('search_scenario_placeholder')}
        />
        {!!keyword && <Results keyword={keyword} onPick={pick} />}
      </View>
    </ContentSheet>
  );
}

function Results({ keyword, onPick }: { keyword: string; onPick: (scenario: ModListItem) => void }) {
  const { t } = useTranslation('forum');
  const { data, error } = useScenarioSearch(keyword);
  if (!data) return error ? <LoadError inline error={error} /> : <LoadingBlock />;
  if (data.data.length === 0) {
    return (
      <Text variant="muted" className="py-6 text-center">
        {t('no_results')}
      </Text>
    );
  }
  return (
    <View className="gap-2">
      {data.data.map((scenario) => (
        <ModSummaryRow key={scenario._id} mod={scenario} onPress={() => onPick(scenario)} />
      ))}
    </View>
  );
}
