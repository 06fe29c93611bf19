import { useTranslation } from 'react-i18next';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useOpenFeedback } from '../feedback/queries';
import { mostWanted } from '../feedback/mostWanted';
import { CardError } from './CardError';
import { FeedbackRow } from './FeedbackRow';
import { HubCard } from './HubCard';

/** What people ask for most. */
export function HubFeedback() {
  const { t } = useTranslation('forum');
  const { data, isPending, isError } = useOpenFeedback();
  const open = data && `${data.issues.length}${data.hasNext ? '+' : ''}`;
  return (
    <HubCard title={t('feedback')} href="/feedback" meta={open && t('community_hub_open_count', { open })}>
      <Text variant="caption">{t('community_hub_feedback_hint')}</Text>
      {isPending && <Skeleton width="100%" height={120} borderRadius={8} />}
      {isError && !data && <CardError />}
      {data && mostWanted(data.issues, 3).map((issue) => <FeedbackRow key={issue.number} issue={issue} />)}
    </HubCard>
  );
}
