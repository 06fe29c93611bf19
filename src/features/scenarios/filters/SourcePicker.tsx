import { useTranslation } from 'react-i18next';
import { ChipRow, PickerChip } from './PickerChip';

const SOURCES = [
  [undefined, 'filter.sourceOptions.all'],
  [false, 'filter.sourceOptions.official'],
  [true, 'filter.sourceOptions.community'],
] as const;

interface SourcePickerProps {
  value: boolean | undefined;
  onChange: (isForeign: boolean | undefined) => void;
}

export function SourcePicker({ value, onChange }: SourcePickerProps) {
  const { t } = useTranslation();
  return (
    <ChipRow>
      {SOURCES.map(([isForeign, label]) => (
        <PickerChip key={label} selected={value === isForeign} label={t(label)} onPress={() => onChange(isForeign)} />
      ))}
    </ChipRow>
  );
}
