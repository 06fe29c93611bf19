import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Field } from '@/ui/fields/Field';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { RateChip } from '../form/RateChip';
import {
  DEFAULT_SCENARIO_RATES,
  SCENARIO_RATE_ATTITUDES,
  SCENARIO_RATE_LENGTHS,
  SCENARIO_RATE_VIEWS,
  type ScenarioRatesState,
} from './scenarioRatesState';

interface ScenarioRatesFilterSheetProps {
  visible: boolean;
  onClose: () => void;
  value: ScenarioRatesState;
  onChange: (value: ScenarioRatesState) => void;
}

/** Every choice counts at once; the list behind the sheet follows. */
export function ScenarioRatesFilterSheet({ visible, onClose, value, onChange }: ScenarioRatesFilterSheetProps) {
  const { t } = useTranslation('scenario');
  return (
    <ContentSheet visible={visible} onClose={onClose} title={t('rates.filter')} height="70%">
      <View className="gap-5">
        <ChoiceGroup
          title={t('Rate.filter_remark_length')}
          options={SCENARIO_RATE_LENGTHS}
          value={value.remarkLength}
          onChange={(remarkLength) => onChange({ ...value, remarkLength })}
        />
        <ChoiceGroup
          title={t('Rate.filter_rating')}
          options={SCENARIO_RATE_ATTITUDES}
          value={value.attitude}
          onChange={(attitude) => onChange({ ...value, attitude })}
        />
        <ChoiceGroup
          title={t('Rate.filter_rate_view')}
          options={SCENARIO_RATE_VIEWS}
          value={value.view}
          onChange={(view) => onChange({ ...value, view })}
        />
        <Button variant="outline" onPress={() => onChange({ ...DEFAULT_SCENARIO_RATES, sort: value.sort })}>
          {t('rates.reset')}
        </Button>
      </View>
    </ContentSheet>
  );
}

type OptionKey = (
  typeof SCENARIO_RATE_LENGTHS | typeof SCENARIO_RATE_ATTITUDES | typeof SCENARIO_RATE_VIEWS
)[number]['key'];

interface ChoiceGroupProps<Key> {
  title: string;
  options: readonly { key: Key }[];
  value: Key | null;
  onChange: (key: Key | null) => void;
}

function ChoiceGroup<Key extends OptionKey>({ title, options, value, onChange }: ChoiceGroupProps<Key>) {
  const { t } = useTranslation('scenario');
  const labelOf = (key: OptionKey) => t(`Rate.${key}`);
  return (
    <Field label={title}>
      <View className="flex-row flex-wrap gap-2">
        <RateChip label={t('rates.all')} selected={value === null} onPress={() => onChange(null)} />
        {options.map(({ key }) => (
          <RateChip key={key} label={labelOf(key)} selected={key === value} onPress={() => onChange(key)} />
        ))}
      </View>
    </Field>
  );
}
