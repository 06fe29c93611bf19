import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ReportQueueItem } from '@/contract/report';
import { reportClassificationLabelKey } from '@/features/reports/reportGroups';
import { Text } from '@/ui/Text';

/** What people object to, and how many do. */
export function ReasonChips({ reports }: Pick<ReportQueueItem, 'reports'>) {
  const { t } = useTranslation('forum');
  const counts = new Map<string, number>();
  for (const { classification } of reports) counts.set(classification, (counts.get(classification) ?? 0) + 1);
  return (
    <View className="flex-row flex-wrap gap-1.5">
      {[...counts].map(([classification, count]) => {
        const key = reportClassificationLabelKey(classification);
        return (
          <Text key={classification} size="xs" className="rounded-full border border-border px-2 py-0.5">
            {`${key ? t(key) : classification} ×${count}`}
          </Text>
        );
      })}
    </View>
  );
}
