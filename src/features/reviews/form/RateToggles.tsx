import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { Checkbox } from '@/ui/fields/Checkbox';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { Text } from '@/ui/Text';
import { RATE_TYPES } from '../rateVocabulary';
import type { ChangeValues, RateFormValues } from './RateFormValues';

interface RateTogglesProps {
  rate: Rate | null;
  values: Pick<RateFormValues, 'syncStatus' | 'accessLevel'>;
  onChange: ChangeValues;
}

/** Who gets to see the review. */
export function RateToggles({ rate, values, onChange }: RateTogglesProps) {
  const { t } = useTranslation('scenario');
  const isPrivate = values.accessLevel === 'private';
  const isFirstReview = !rate || rate.type === RATE_TYPES.Mark;
  return (
    <View className="gap-3.5">
      {isFirstReview && !isPrivate && (
        <SyncSwitch value={values.syncStatus} onChange={(syncStatus) => onChange({ syncStatus })} />
      )}
      <Checkbox
        checked={isPrivate}
        label={t('Rate.private_checkbox')}
        onChange={(checked) => onChange({ accessLevel: checked ? 'private' : 'public' })}
      />
    </View>
  );
}

function SyncSwitch({ value, onChange }: { value: boolean; onChange: (value: boolean) => void }) {
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-row items-center justify-between gap-3">
      <Text size="sm" className="shrink text-ink-700">
        {t('Rate.sync_status')}
      </Text>
      <SettingSwitch label={t('Rate.sync_status')} value={value} onValueChange={onChange} />
    </View>
  );
}
