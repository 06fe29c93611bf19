import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';

export function ModerationReply({ reply }: { reply?: string | null }) {
  const { t } = useTranslation('account');
  return (
    <View className="gap-1.5">
      <Text className="text-[12px] text-muted-foreground">{t('notification_moderation_sender')}</Text>
      {!!reply && (
        <View className="rounded-xl border border-border bg-muted px-3 py-2">
          <Text className="text-[12px] leading-5">{t('notification_moderation_reply', { reply })}</Text>
        </View>
      )}
    </View>
  );
}
