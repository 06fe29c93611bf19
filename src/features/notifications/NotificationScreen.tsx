import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Screen } from '@/ui/screen/Screen';
import { FilterBar } from './centre/FilterBar';
import { MarkAllButton } from './centre/MarkAllButton';
import { NotificationList } from './centre/NotificationList';
import { NOTIFICATION_FILTERS, type NotificationFilter } from './kinds/notificationFilters';

export function NotificationScreen() {
  const { t } = useTranslation('account');
  const [filter, setFilter] = useState<NotificationFilter>(NOTIFICATION_FILTERS[0]);
  return (
    <Screen title={t('notifications')} right={<MarkAllButton />} membersOnly>
      <FilterBar value={filter.key} onChange={setFilter} />
      {/* Each filter begins at its top. */}
      <NotificationList key={filter.key} filter={filter} />
    </Screen>
  );
}
