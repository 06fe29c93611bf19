import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StatusList } from '../StatusList';
import { PillTabs } from '../timelines/PillTabs';
import { useAccountPosts } from '../useAccountPosts';

interface AccountStatusListProps {
  /** Of a member, or of an account on another server. */
  userId: string;
  /** Stands above the tabs. */
  header?: ReactNode;
  bottomInset?: number;
}

export function AccountStatusList({ userId, header, bottomInset }: AccountStatusListProps) {
  const { t } = useTranslation('social');
  const { query, pinned, readAgain, choice } = useAccountPosts(userId);
  return (
    <StatusList
      query={query}
      pinned={pinned}
      emptyText={t('status.accountEmpty')}
      bottomInset={bottomInset}
      onRefresh={readAgain}
      choice={choice.value}
      header={
        <>
          {header}
          <PillTabs className="m-3" {...choice} />
        </>
      }
    />
  );
}
