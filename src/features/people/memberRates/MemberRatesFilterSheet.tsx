import type { ParseKeys } from 'i18next';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAppSettings } from '@/platform/appSettings';
import { ChoiceChip } from '@/ui/fields/ChoiceChip';
import { Field } from '@/ui/fields/Field';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import {
  MEMBER_RATE_ATTITUDES,
  MEMBER_RATE_LENGTHS,
  MEMBER_RATE_VIEWS,
  type MemberRatesState,
} from './memberRatesState';

interface MemberRatesFilterSheetProps {
  state: MemberRatesState;
  onChange: (state: MemberRatesState) => void;
  visible: boolean;
  onClose: () => void;
}

export function MemberRatesFilterSheet({ state, onChange, visible, onClose }: MemberRatesFilterSheetProps) {
  const { t } = useTranslation('people');
  const { showRateScores } = useAppSettings();
  return (
    <ContentSheet visible={visible} onClose={onClose} title={t('profile.filter')} height="60%">
      <View className="gap-5">
        <Field label={t('profile.filterRemarkLength')}>
          <ChipGroup
            options={MEMBER_RATE_LENGTHS}
            value={state.remark}
            onChange={(remark) => onChange({ ...state, remark })}
          />
        </Field>
        {showRateScores && (
          <Field label={t('profile.filterRating')}>
            <ChipGroup
              options={MEMBER_RATE_ATTITUDES}
              value={state.attitude}
              onChange={(attitude) => onChange({ ...state, attitude })}
            />
          </Field>
        )}
        <Field label={t('profile.filterView')}>
          <ChipGroup options={MEMBER_RATE_VIEWS} value={state.view} onChange={(view) => onChange({ ...state, view })} />
        </Field>
      </View>
    </ContentSheet>
  );
}

interface ChipGroupProps<Key> {
  options: readonly { key: Key; labelKey: ParseKeys<'people'> }[];
  value: Key | null;
  onChange: (key: Key | null) => void;
}

function ChipGroup<Key extends string>({ options, value, onChange }: ChipGroupProps<Key>) {
  const { t } = useTranslation('people');
  return (
    <View className="flex-row flex-wrap gap-2">
      <ChoiceChip label={t('profile.any')} active={value === null} onPress={() => onChange(null)} />
      {options.map(({ key, labelKey }) => (
        <ChoiceChip key={key} label={t(labelKey)} active={key === value} onPress={() => onChange(key)} />
      ))}
    </View>
  );
}
