import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { MaintainedMod } from '@/contract/contribution';
import { NextPage } from '@/ui/lists/NextPage';
import { usePageItems } from '@/ui/lists/usePageItems';
import { LoadError } from '@/ui/screen/LoadError';
import { SectionCard } from '@/ui/SectionCard';
import { Skeleton } from '@/ui/Skeleton';
import { SmallButton } from '@/ui/SmallButton';
import { useMaintainedMods } from '../queries';
import { MaintainedModRow } from './MaintainedModRow';

const idOf = ({ mod }: MaintainedMod) => mod._id;

export function MaintainedModList({ userId }: { userId: string }) {
  const { t } = useTranslation('people');
  const query = useMaintainedMods(userId);
  const items = usePageItems(query.data, idOf);
  if (query.isPending) return <Skeleton width="100%" height={160} borderRadius={16} />;
  if (query.isLoadingError) {
    return (
      <SectionCard>
        <LoadError inline error={query.error} />
      </SectionCard>
    );
  }
  if (items.length === 0) return null;
  return (
    <SectionCard title={t('contribution.maintainedTitle', { count: query.data?.pages[0]?.totalCount ?? 0 })}>
      {items.map((item) => (
        <MaintainedModRow key={item.mod._id} item={item} />
      ))}
      <NextPage query={query}>
        <View className="items-center">
          <SmallButton
            label={t('community.loadMore')}
            disabled={query.isFetching}
            onPress={() => void query.fetchNextPage()}
          />
        </View>
      </NextPage>
    </SectionCard>
  );
}
