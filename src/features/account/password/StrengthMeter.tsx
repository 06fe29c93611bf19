import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { passwordScore } from './passwordScore';

/** By score. */
const LEVELS = [
  { color: 'bg-muted', labelKey: 'settings_password_hint' },
  { color: 'bg-destructive', labelKey: 'settings_password_strength_weak' },
  { color: 'bg-rating', labelKey: 'settings_password_strength_okay' },
  { color: 'bg-rating', labelKey: 'settings_password_strength_strong' },
  { color: 'bg-success', labelKey: 'settings_password_strength_great' },
] as const;

export function StrengthMeter({ password }: { password: string }) {
  const { t } = useTranslation('account');
  const score = passwordScore(password);
  const { color, labelKey } = LEVELS[score] ?? LEVELS[0];
  return (
    <View className="gap-2">
      <View aria-hidden className="flex-row gap-1.5">
        {[1, 2, 3, 4].map((bar) => (
          <View key={bar} className={`h-1 flex-1 rounded-full ${bar <= score ? color : 'bg-muted'}`} />
        ))}
      </View>
      <Text size="xs" role="status" className="text-muted-foreground">
        {t(labelKey)}
      </Text>
    </View>
  );
}
