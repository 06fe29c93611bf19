import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { usePublishedWorks } from '../queries';
import { ScenarioRow } from './ScenarioRow';

/** Most people have published nothing. Only on one's own profile is there something to be said of that. */
export function PublishedWorks({ userId, isOwnProfile }: { userId: string; isOwnProfile: boolean }) {
  const router = useRouter();
  const { t } = useTranslation('people');
  const query = usePublishedWorks(userId);
  const scenarios = usePageItems(query.data, idOf);
  if (query.isSuccess && scenarios.length === 0 && !isOwnProfile) return null;
  return (
    <SectionCard
      title={t('profile.publishedWorks')}
      extra={query.data?.pages[0]?.totalCount || undefined}
      action={
        isOwnProfile && (
          <SmallButton label={t('profile.publishScenario')} onPress={() => router.push('/scenario/publish')} />
        )
      }
    >
      <ScenarioRow query={query} scenarios={scenarios} emptyText={t('profile.worksEmpty')} />
    </SectionCard>
  );
}
