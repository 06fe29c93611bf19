import { useTranslation } from 'react-i18next';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { useScenarioConfig } from '../queries';
import { ChipRow, PickerChip } from './PickerChip';
import { PickerData } from './PickerData';
import { without } from './without';

interface LanguagePickerProps {
  value: string[] | undefined;
  onChange: (languages: string[] | undefined) => void;
}

export function LanguagePicker({ value = [], onChange }: LanguagePickerProps) {
  const { t } = useTranslation();
  return (
    <PickerData query={useScenarioConfig()}>
      {({ languages }) => (
        <ChipRow>
          {languages.map(({ _id: code, count }) => {
            const isChosen = value.includes(code);
            return (
              <PickerChip
                key={code}
                selected={isChosen}
                label={`${getLanguageLabel(code, t)} (${count})`}
                onPress={() => onChange(isChosen ? without(value, code) : [...value, code])}
              />
            );
          })}
        </ChipRow>
      )}
    </PickerData>
  );
}
