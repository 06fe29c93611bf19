import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PagedList } from '@/ui/lists/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { AdminLogItem } from './moderation/AdminLogItem';
import { useModerationLog } from './queries';

/** What moderators hid or changed, for everybody to check. */
export function ModerationLogScreen() {
  const { t } = useTranslation('forum');
  const { query, entries } = useModerationLog();
  return (
    <Screen title={t('admin_log_title')}>
      <PagedList
        query={query}
        items={entries}
        keyOf={({ id }) => id}
        ListHeaderComponent={
          <Text size="sm" className="pt-4 text-muted-foreground">
            {t('admin_log_description')}
          </Text>
        }
        renderItem={({ item }) => <AdminLogItem key={item.id} adminLog={item} />}
        skeleton={<Rows />}
        onRefresh={null}
        contentContainerClassName="px-4 pb-safe-offset-8"
      />
    </Screen>
  );
}

const Rows = () =>
  [0, 1, 2, 3, 4, 5].map((row) => (
    <View key={row} className="gap-2 border-b border-border py-4">
      <SkeletonText width="80%" />
      <SkeletonText width="25%" />
    </View>
  ));
