import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { AdminLog, Operator } from '@/contract/log';
import { Age } from '@/ui/format/Age';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { RateSnapshotCard } from './RateSnapshotCard';

/** One act of the moderators, in the service's words. */
export function AdminLogItem({ adminLog }: { adminLog: AdminLog }) {
  const { t } = useTranslation('forum');
  const { log, operator, message, type, snapshot, createdAt } = adminLog;
  return (
    <View role="article" className="gap-2 border-b border-border py-4">
      {(!!log || operator) && (
        <Text size="sm">
          {log}
          {operator && <HandledBy operator={operator} />}
        </Text>
      )}
      {!!message && (
        <Text size="sm" className="text-muted-foreground">
          {`${t('admin_log_message')}: ${message}`}
        </Text>
      )}
      {type === 'hide-rate' && !!snapshot && <RateSnapshotCard snapshot={snapshot} />}
      <Text variant="caption">
        <Age time={createdAt} />
      </Text>
    </View>
  );
}

function HandledBy({ operator: { id, nickName } }: { operator: Operator }) {
  const router = useRouter();
  const { t } = useTranslation('forum');
  return (
    <>
      {`\u00a0 ${t('admin_log_operator')}: `}
      <TextLink onPress={() => router.push({ pathname: '/user/[id]', params: { id } })}>{nickName}</TextLink>
    </>
  );
}
