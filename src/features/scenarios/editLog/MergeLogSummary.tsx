import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import type { OperationLog } from '@/contract/log';
import { TaggedText } from '@/i18n/TaggedText';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { asSnapshot } from './changedFields';

/** Into which scenario an entry was merged. */
export function MergeLogSummary({ log }: { log: OperationLog }) {
  const { t } = useTranslation('scenario');
  const { mergeTargetId } = asSnapshot(log.after);
  const target = typeof mergeTargetId === 'string' && mergeTargetId ? <TargetLink id={mergeTargetId} /> : <>…</>;
  return (
    <Text size="sm" className="text-ink-500">
      <TaggedText t={t} i18nKey="edit.log_merge" components={{ link: target }} />
    </Text>
  );
}

function TargetLink({ id }: { id: string }) {
  const router = useRouter();
  return (
    <TextLink className="text-text-accent" onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}>
      {useScenario(id).data?.title ?? '…'}
    </TextLink>
  );
}
