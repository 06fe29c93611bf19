import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import { useIsGone } from '@/ui/screen/useIsGone';

interface ProfileFailedProps {
  hasBack: boolean;
  error: unknown;
}

export function ProfileFailed({ hasBack, error }: ProfileFailedProps) {
  const goBack = useGoBack();
  const { t } = useTranslation('people');
  const isGone = useIsGone({ error });
  return (
    <View className="flex-1 items-center justify-center bg-background p-safe">
      {isGone ? (
        <EmptyState type="search" title={t('profile.notFound')} description={null} style={{ paddingVertical: 16 }} />
      ) : (
        <LoadError error={error} style={{ paddingVertical: 16 }} />
      )}
      {hasBack && (
        <Button variant="outline" onPress={goBack}>
          {t('profile.cancel')}
        </Button>
      )}
    </View>
  );
}
