import { useRouter } from 'expo-router';
import Star from 'lucide-react-native/icons/star';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { Text } from '@/ui/Text';

/** Whoever sat at the table knows what others want to read. */
export function ReviewPrompt({ modId }: { modId: string }) {
  const router = useRouter();
  const { t } = useTranslation('people');
  return (
    <SectionCard title={t('play.review_prompt')}>
      <Text size="sm" className="text-ink-500">
        {t('play.review_prompt_desc')}
      </Text>
      <View className="flex-row">
        <SmallButton
          icon={Star}
          label={t('play.common_rate')}
          onPress={() => router.push({ pathname: '/rate/create', params: { modId } })}
        />
      </View>
    </SectionCard>
  );
}
