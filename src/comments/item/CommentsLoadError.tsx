import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';

/** For a part of a conversation, where the whole scene would be too much. */
export function CommentsLoadError({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('forum');
  return (
    <View className="flex-row flex-wrap items-center gap-3 py-2">
      <Text size="sm" className="text-destructive">
        {t('comment_load_failed')}
      </Text>
      <Button variant="outline" size="sm" pill onPress={() => onRetry()}>
        {t('retry')}
      </Button>
    </View>
  );
}
