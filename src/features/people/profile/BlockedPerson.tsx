import { useTranslation } from 'react-i18next';
import { useUnblock } from '@/ui/people/useBlock';
import { EmptyState } from '@/ui/screen/EmptyState';

/** What a member whom the viewer has blocked has written is left out everywhere, which must not look as if there were nothing. */
export function BlockedPerson({ id }: { id: string }) {
  const { t } = useTranslation(['people', 'account']);
  const unblock = useUnblock();
  return (
    <EmptyState
      scene="asleep"
      title={t('profile.isBlocked')}
      description={null}
      actionLabel={t('account:unblock')}
      isActing={unblock.isPending}
      onAction={() => unblock.mutate({ targetName: 'User', targetId: id })}
    />
  );
}
