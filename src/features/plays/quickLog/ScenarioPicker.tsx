import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SmallCover } from '@/catalogue/SmallCover';
import { PLAY_LIMITS } from '@/contract/limitRules';
import { Text } from '@/ui/Text';
import { FoundRow, NameSearch } from '../fields/NameSearch';
import { usePickScenario, useScenarioChoices } from '../queries';
import { NamedScenario } from './NamedScenario';
import type { ScenarioChoice } from './quickLogValues';
import { ScenarioSummary } from './ScenarioSummary';

interface ScenarioPickerProps {
  value: ScenarioChoice | null;
  onChange: (value: ScenarioChoice | null) => void;
}

export function ScenarioPicker({ value, onChange }: ScenarioPickerProps) {
  // Kept while a choice stands, for whoever takes it back.
  const [text, setText] = useState('');
  const clear = () => onChange(null);
  if (!value) return <ScenarioSearch text={text} onChangeText={setText} onPick={onChange} />;
  if (value.kind === 'site') return <ScenarioSummary scenario={value.scenario} onClear={clear} />;
  return <NamedScenario value={value} onChange={onChange} onClear={clear} />;
}

interface ScenarioSearchProps {
  text: string;
  onChangeText: (text: string) => void;
  onPick: (choice: ScenarioChoice) => void;
}

function ScenarioSearch({ text, onChangeText, onPick }: ScenarioSearchProps) {
  const { t } = useTranslation('people');
  const keyword = text.trim();
  const scenarios = useScenarioChoices(keyword);
  const { pick, pendingId } = usePickScenario((scenario) => onPick({ kind: 'site', scenario }));
  return (
    <NameSearch
      text={text}
      onChangeText={onChangeText}
      maxLength={PLAY_LIMITS.scenario}
      placeholder={t('play.search_scenario')}
      nameLabel={t('play.use_scenario_name', { name: keyword })}
      onPickName={() => onPick({ kind: 'name', name: keyword, system: '' })}
    >
      {scenarios.map(({ _id, title, coverUrl }) => (
        <FoundRow key={_id} isPending={_id === pendingId} onPress={() => pick(_id)}>
          <SmallCover url={coverUrl} width={24} missing="scene" />
          <Text size="sm" numberOfLines={1} className="shrink">
            {title}
          </Text>
        </FoundRow>
      ))}
    </NameSearch>
  );
}
