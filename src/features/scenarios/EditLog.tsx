import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LoadError } from '@/ui/screen/LoadError';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { LogEntryCard } from './editLog/LogEntryCard';
import { isThankable, useEditLog, useLogThanks } from './editLog/queries';

/** Who changed what in a scenario's entry. Asks as soon as it is drawn: draw it in an open sheet only. */
export function EditLog({ scenarioId }: { scenarioId: string }) {
  const { t } = useTranslation('people');
  const { data, error, isPending } = useEditLog(scenarioId);
  const entries = data?.data ?? [];
  const thankableIds = entries.filter(isThankable).map(({ id }) => id);
  const thanks = useLogThanks(thankableIds).data;

  if (isPending) return <Skeleton height={200} borderRadius={12} />;
  if (!data) return <LoadError error={error} />;
  if (entries.length === 0) {
    return (
      <Text size="sm" className="text-muted-foreground">
        {t('contribution.logEmpty')}
      </Text>
    );
  }
  return (
    <View className="gap-2.5">
      {entries.map((log) => (
        <LogEntryCard
          key={log.id}
          log={log}
          thankableIds={thankableIds}
          thanks={thanks?.find(({ logId }) => logId === log.id)}
        />
      ))}
    </View>
  );
}
