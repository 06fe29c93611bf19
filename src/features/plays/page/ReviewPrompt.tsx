import { useRouter } from 'expo-router';
import Star from 'lucide-react-native/icons/star';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { Text } from '@/ui/Text';

/** Whoever sat at the table knows what others want to read. */
export function ReviewPrompt({ modId }: { modId: string }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <SectionCard title={t('play.review_prompt')}>
      <Text size="sm" className="text-ink-500">
        {t('play.review_prompt_desc')}
      </Text>
      <View className="flex-row">
        <SmallButton
          icon={<Star size={14} color={colors.ink700} />}
          label={t('play.common_rate')}
          onPress={() => router.push({ pathname: '/rate/create', params: { modId } })}
        />
      </View>
    </SectionCard>
  );
}
