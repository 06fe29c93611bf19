import Book from 'lucide-react-native/icons/book';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { TextInput, View } from 'react-native';
import { apiHooks } from '@/frame/apiHooks';
import { useTheme } from '@/theme/ThemeContext';
import { Input } from '@/ui/Input';
import { Text } from '@/ui/Text';
import { showError } from '@/ui/showError';
import { FoundList, FoundRow } from '../FoundList';
import { playModRefOf } from '../playModRefOf';
import { useScenarioSearch } from '../queries';
import { ScenarioCover } from '../ScenarioCover';
import { ClearButton } from './ClearButton';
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
  return <FreeScenario value={value} onChange={onChange} onClear={clear} />;
}

interface ScenarioSearchProps {
  text: string;
  onChangeText: (text: string) => void;
  onPick: (choice: ScenarioChoice) => void;
}

function ScenarioSearch({ text, onChangeText, onPick }: ScenarioSearchProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const utils = apiHooks.useUtils();
  const keyword = text.trim();
  const scenarios = useScenarioSearch(keyword);

  // The rows of a search don't tell the handouts.
  const pick = (id: string) =>
    utils.v2.module.detail
      .fetch({ id })
      .then((scenario) => onPick({ kind: 'site', scenario: playModRefOf(scenario) }))
      .catch(showError);
  const pickName = () => {
    if (keyword) onPick({ kind: 'name', name: keyword, system: '' });
  };
  return (
    <>
      <Input
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={pickName}
        returnKeyType="done"
        maxLength={200}
        placeholder={t('play.search_scenario')}
      />
      {!!keyword && (
        <FoundList>
          {scenarios.map((scenario) => (
            <FoundRow key={scenario._id} onPress={() => pick(scenario._id)}>
              <ScenarioCover url={scenario.coverUrl} width={24} height={32} />
              <Text size="sm" numberOfLines={1} className="shrink">
                {scenario.title}
              </Text>
            </FoundRow>
          ))}
          <FoundRow onPress={pickName}>
            <Text size="sm" color={colors.primary}>
              {t('play.use_scenario_name', { name: keyword })}
            </Text>
          </FoundRow>
        </FoundList>
      )}
    </>
  );
}

interface FreeScenarioProps {
  value: Extract<ScenarioChoice, { kind: 'name' }>;
  onChange: (value: ScenarioChoice) => void;
  onClear: () => void;
}

/** A scenario that the catalogue doesn't have. */
function FreeScenario({ value, onChange, onClear }: FreeScenarioProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const inputLook = {
    placeholderTextColor: colors.mutedForeground,
    className: 'min-w-0 flex-1 py-2 text-base leading-5 text-foreground outline-none',
  };
  return (
    <View className="rounded-xl border bg-background px-3 py-1.5" style={{ borderColor: colors.line }}>
      <View className="flex-row items-center gap-2.5">
        <Book size={18} color={colors.ink500} />
        <TextInput
          {...inputLook}
          aria-label={t('play.scenario_name')}
          value={value.name}
          onChangeText={(name) => onChange({ ...value, name })}
          maxLength={200}
          placeholder={t('play.scenario_name')}
        />
        <ClearButton label={t('play.change_scenario')} onPress={onClear} />
      </View>
      <View className="flex-row border-t" style={{ borderColor: colors.line }}>
        <TextInput
          {...inputLook}
          value={value.system}
          onChangeText={(system) => onChange({ ...value, system })}
          maxLength={100}
          placeholder={t('play.system_name_placeholder')}
        />
      </View>
      <Text size="xs" color={colors.ink400} className="pb-1.5">
        {t('play.off_site_hint')}
      </Text>
    </View>
  );
}
