import { Redirect } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiHooks } from '@/frame/api/apiHooks';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { AccountStatusList } from './actor/AccountStatusList';
import { ActorHeader } from './actor/ActorHeader';
import { StatusListSkeleton } from './StatusListSkeleton';

/** Somebody on another server. */
export function ActorProfileScreen({ actorId }: { actorId: string }) {
  const { t } = useTranslation('social');
  const { bottom } = useSafeAreaInsets();
  const query = apiHooks.v2.actor.profile.useQuery({ actorId });
  return (
    <Screen title={t('common.fediverseUser')}>
      <Loaded query={query} skeleton={<StatusListSkeleton />} missing={t('remoteProfile.notFound')}>
        {(actor) => {
          if (actor.kind === 'local') return <Redirect href={{ pathname: '/user/[id]', params: { id: actor.id } }} />;
          return (
            <AccountStatusList
              key={actor.id}
              userId={actor.id}
              header={<ActorHeader actor={actor} />}
              bottomInset={bottom + 24}
            />
          );
        }}
      </Loaded>
    </Screen>
  );
}
