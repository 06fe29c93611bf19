import Check from 'lucide-react-native/icons/check';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { Text } from '@/ui/Text';
import { RateType } from '../rateVocabulary';
import type { ChangeValues, RateFormValues } from './RateFormValues';

interface RateTogglesProps {
  rate: Rate | null;
  values: Pick<RateFormValues, 'syncStatus' | 'accessLevel'>;
  onChange: ChangeValues;
}

/** Who gets to see the review. */
export function RateToggles({ rate, values, onChange }: RateTogglesProps) {
  const isPrivate = values.accessLevel === 'private';
  const isFirstReview = !rate || rate.type === RateType.Mark;
  return (
    <View className="gap-3.5">
      {isFirstReview && !isPrivate && (
        <SyncSwitch value={values.syncStatus} onChange={(syncStatus) => onChange({ syncStatus })} />
      )}
      <PrivateCheckbox
        checked={isPrivate}
        onPress={() => onChange({ accessLevel: isPrivate ? 'public' : 'private' })}
      />
    </View>
  );
}

function SyncSwitch({ value, onChange }: { value: boolean; onChange: (value: boolean) => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-row items-center justify-between gap-3">
      <Text size="sm" color={colors.ink700} className="shrink">
        {t('Rate.sync_status')}
      </Text>
      <SettingSwitch label={t('Rate.sync_status')} value={value} onValueChange={onChange} />
    </View>
  );
}

function PrivateCheckbox({ checked, onPress }: { checked: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      hitSlop={8}
      onPress={onPress}
      className="flex-row items-center gap-2.5 self-start"
    >
      <View
        className="h-5 w-5 items-center justify-center rounded-md border"
        style={{
          borderColor: checked ? colors.primary : colors.ink300,
          backgroundColor: checked ? colors.primary : 'transparent',
        }}
      >
        {checked && <Check size={14} color={colors.primaryForeground} />}
      </View>
      <Text size="sm" color={colors.ink700} className="shrink">
        {t('Rate.private_checkbox')}
      </Text>
    </Pressable>
  );
}
