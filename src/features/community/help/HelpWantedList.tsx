import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { HelpWantedKind } from '@/contract/contribution';
import { PagedList } from '@/ui/lists/PagedList';
import { Skeleton, SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { ListNote } from '../ListNote';
import { useHelpWanted } from '../queries';
import { HelpWantedRow } from './HelpWantedRow';

export function HelpWantedList({ kind }: { kind: HelpWantedKind }) {
  const { t } = useTranslation('forum');
  const { query, mods, totalCount } = useHelpWanted(kind);
  return (
    <PagedList
      query={query}
      items={mods}
      keyOf={({ _id }) => _id}
      ListHeaderComponent={
        <View className="gap-1 py-4">
          <Text size="sm" className="text-muted-foreground">
            {t(`community_help_${kind}_hint`)}
          </Text>
          {totalCount !== undefined && (
            <Text variant="caption">{t('community_help_total', { count: totalCount })}</Text>
          )}
        </View>
      }
      renderItem={({ item }) => <HelpWantedRow mod={item} kind={kind} />}
      skeleton={<Rows />}
      empty={<ListNote>{t('community_help_empty')}</ListNote>}
      onRefresh={null}
      contentContainerClassName="px-4 pb-safe-offset-8"
    />
  );
}

const Rows = () =>
  [0, 1, 2, 3, 4, 5].map((row) => (
    <View key={row} className="flex-row items-center gap-3 border-b border-border py-3">
      <Skeleton width={40} height={56} borderRadius={4} />
      <View className="flex-1 gap-2">
        <SkeletonText width="70%" />
        <SkeletonText width="45%" />
      </View>
      <Skeleton width={56} height={36} borderRadius={12} />
    </View>
  ));
