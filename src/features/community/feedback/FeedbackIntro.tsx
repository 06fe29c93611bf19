import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FEEDBACK_REPO_URL } from '@/platform/config';
import { openExternal } from '@/platform/openExternal';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';

export function FeedbackIntro() {
  const { colors } = useTheme();
  const { t } = useTranslation(['translation', 'forum']);
  return (
    <View className="flex-row gap-2 border-b border-border px-4 py-3">
      <View className="mt-0.5">
        <MessagesSquare size={16} color={colors.mutedForeground} />
      </View>
      <Text size="sm" className="flex-1 text-muted-foreground">
        {t('feedback.intro')}{' '}
        <TextLink onPress={() => openExternal(FEEDBACK_REPO_URL)}>{t('forum:feedback_view_on_github')}</TextLink>
      </Text>
    </View>
  );
}
