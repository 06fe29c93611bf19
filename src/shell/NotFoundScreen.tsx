import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Text } from '@/ui/Text';

export function NotFoundScreen() {
  const router = useRouter();
  const { t } = useTranslation('discover');
  return (
    <View className="flex-1 justify-center bg-background p-safe">
      <EmptyState
        type="search"
        scene="lost"
        title={t('notFound.title')}
        description={t('notFound.description')}
        actionLabel={t('notFound.goHome')}
        onAction={() => router.dismissTo('/')}
        style={{ paddingBottom: 8 }}
      />
      <Button variant="ghost" className="self-center" onPress={() => router.replace('/search')}>
        <Text>{t('notFound.search')}</Text>
      </Button>
    </View>
  );
}
