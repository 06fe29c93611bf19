import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { FoundUser, FoundUserSkeleton } from '../cards/FoundUser';
import { RemoteActorResult } from '../cards/RemoteActorResult';
import { useFoundUsers, useRemoteActor } from '../queries';
import { FoundList } from './FoundList';

/** People here, and the one on another server whose handle was searched. */
export function UserResults({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  const remote = useRemoteActor(keyword);
  return (
    <FoundList
      query={useFoundUsers(keyword)}
      renderFind={(user) => <FoundUser user={user} />}
      skeleton={<FoundUserSkeleton />}
      // Nobody is missing while the other server is still being asked.
      empty={remote.isLoading ? <LoadingBlock /> : remote.data ? <View /> : t('search.noUser')}
      header={<RemoteActorResult keyword={keyword} />}
    />
  );
}
