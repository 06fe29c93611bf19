import { useRouter } from 'expo-router';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function ContributionEmpty() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <View
      className="items-center gap-2 rounded-2xl border border-dashed px-6 py-8"
      style={{ borderColor: colors.ink300 }}
    >
      <HandHeart size={32} color={colors.mutedForeground} />
      <Text weight="semibold">{t('contribution.emptyTitle')}</Text>
      <Text size="sm" variant="muted" className="text-center">
        {t('contribution.emptyDesc')}
      </Text>
      <Pressable role="link" hitSlop={12} onPress={() => router.push('/community')} className="mt-1 active:opacity-70">
        <Text size="sm" weight="semibold" className="text-center text-text-accent">
          {t('contribution.emptyAction')}
        </Text>
      </Pressable>
    </View>
  );
}
