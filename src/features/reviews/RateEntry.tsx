import Pencil from 'lucide-react-native/icons/pencil';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { ScoreInput } from './form/ScoreInput';
import { useMyRate } from './queries';
import { useQuickRate } from './useQuickRate';

/** The viewer's own score for a scenario, and the way to change it. */
export function RateEntry({ modId }: { modId: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const { myRate, isRated } = useMyRate(modId);
  const { open, sheet } = useQuickRate(modId);
  const score = isRated ? (myRate?.rate ?? 0) : 0;
  const label = t(isRated ? 'web.editRate' : 'Rate.rate_it');
  return (
    <>
      <View className="min-h-12 flex-row items-center justify-between rounded-xl px-4">
        {/* The stars are buttons too, so they lie upon this one and not in it. */}
        <Pressable
          role="button"
          aria-label={label}
          onPress={() => open()}
          className="absolute inset-0 rounded-xl active:opacity-80"
          style={{ backgroundColor: colors.tint5 }}
        />
        <View aria-hidden className="pointer-events-none shrink flex-row items-center gap-1.5">
          {isRated && <Pencil size={14} color={colors.textAccent} />}
          <Text size="sm" weight="semibold" className="shrink text-text-accent">
            {label}
          </Text>
        </View>
        {/* Pressing where the score ends would take it back; here it opens the sheet with it. */}
        <ScoreInput size={26} showLabel={false} value={score} onChange={(picked) => open(picked || score)} />
      </View>
      {sheet}
    </>
  );
}
