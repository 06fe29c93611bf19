import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { AccountPlays } from './AccountPlays';
import { PlayScreen } from './frame/PlayScreen';

/** Somebody's plays on a page of their own, until profiles have a tab for them. */
export function UserPlaysScreen({ id }: { id: string }) {
  const { t } = useTranslation('people');
  const query = apiHooks.v2.user.publicProfile.useQuery({ userId: id });
  return (
    <PlayScreen title={query.data?.nickName ?? ''} query={query} missing={t('profile.notFound')}>
      {({ playedCount }) => <AccountPlays key={id} userId={id} playedCount={playedCount ?? 0} />}
    </PlayScreen>
  );
}
