import { Redirect } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { ActorProfile } from '@/contract/actor';
import { apiHooks } from '@/frame/api/apiHooks';
import { Loaded } from '@/ui/screen/Loaded';
import { Missing } from '@/ui/screen/Missing';
import { Screen } from '@/ui/screen/Screen';
import { StatusListSkeleton } from './StatusListSkeleton';

/** Finds whoever has a handle, with or without a server, and goes to their page. */
export function ActorLookupScreen({ handle }: { handle: string }) {
  const { t } = useTranslation('social');
  const query = apiHooks.v2.actor.lookup.useQuery({ handle }, { enabled: !!handle, retry: false });
  return (
    <Screen title={`@${handle}`}>
      {handle ? (
        <Loaded query={query} skeleton={<StatusListSkeleton />} missing={t('remoteProfile.notFound')}>
          {(account) => <Redirect href={pageOf(account)} />}
        </Loaded>
      ) : (
        <Missing title={t('remoteProfile.notFound')} />
      )}
    </Screen>
  );
}

const pageOf = ({ kind, id }: ActorProfile) =>
  ({ pathname: kind === 'local' ? '/user/[id]' : '/actor/[id]', params: { id } }) as const;
