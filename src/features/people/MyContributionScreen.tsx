import { Redirect } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useAuthStore } from '@/frame/session/authStore';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Screen } from '@/ui/screen/Screen';

/** A link that is the same for everybody, and leads to one's own contributions. */
export function MyContributionScreen() {
  const id = useAuthStore((state) => state.user?._id);
  const isInitialized = useAuthStore((state) => state.isInitialized);
  const { t } = useTranslation('people');
  if (!isInitialized) {
    return (
      <Screen title={t('profile.tabContribution')}>
        <LoadingBlock />
      </Screen>
    );
  }
  if (!id) return <Redirect href="/community" />;
  return <Redirect href={{ pathname: '/user/[id]', params: { id, tab: 'contribution' } }} />;
}
