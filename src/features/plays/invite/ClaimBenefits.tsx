import Check from 'lucide-react-native/icons/check';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { InviteInfoOutput } from '@/contract/play';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

/** What taking the seat brings. Spectators haven't played the scenario. */
export function ClaimBenefits({ invite: { mod, seat, status } }: { invite: InviteInfoOutput }) {
  const { t } = useTranslation('people');
  return (
    <View className="gap-2">
      <Benefit>{t('play.claim_benefit_profile')}</Benefit>
      {mod && seat.role !== 'ob' && (
        <Benefit>
          {t(status === 'finished' ? 'play.claim_benefit_played_now' : 'play.claim_benefit_played_later')}
        </Benefit>
      )}
    </View>
  );
}

function Benefit({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <View className="flex-row items-start gap-2">
      <View className="pt-0.5">
        <Check size={16} color={colors.success} />
      </View>
      <Text size="sm" className="shrink text-ink-700">
        {children}
      </Text>
    </View>
  );
}
