import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { useTranslation } from 'react-i18next';
import { Text as PlainText, View } from 'react-native';
import { FEEDBACK_REPO_URL } from '@/platform/config';
import { openExternal } from '@/platform/openExternal';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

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
        <PlainText role="link" onPress={() => openExternal(FEEDBACK_REPO_URL)} style={{ color: colors.primary }}>
          {t('forum:feedback_view_on_github')}
        </PlainText>
      </Text>
    </View>
  );
}
