import ExternalLink from 'lucide-react-native/icons/external-link';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { FeedbackDetailOutput } from '@/contract/feedback';
import { openExternal } from '@/platform/openExternal';
import { useTheme } from '@/theme/ThemeContext';
import { FormScroll } from '@/ui/fields/FormScroll';
import { IconButton } from '@/ui/IconButton';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useRefresh } from '@/ui/lists/useRefresh';
import { Loaded } from '@/ui/screen/Loaded';
import { Missing } from '@/ui/screen/Missing';
import { Screen } from '@/ui/screen/Screen';
import { FeedbackComments } from './feedback/FeedbackComments';
import { FeedbackComposer } from './feedback/FeedbackComposer';
import { FeedbackIssue } from './feedback/FeedbackIssue';
import { FeedbackSkeleton } from './feedback/FeedbackSkeleton';
import { useFeedbackIssue } from './feedback/queries';

/** One piece of feedback with what people say to it. The number comes from a link and may be none. */
export function FeedbackDetailScreen({ number }: { number: string }) {
  return /^\d{1,9}$/.test(number) ? <Issue number={Number(number)} /> : <NoIssue />;
}

function Issue({ number }: { number: number }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const query = useFeedbackIssue(number);
  const url = query.data?.issue.html_url;
  return (
    <Screen
      title={query.data ? `#${number}` : t('feedback.detailTitle')}
      right={
        url && (
          <IconButton aria-label={t('feedback.openInGithub')} onPress={() => openExternal(url)}>
            <ExternalLink size={20} color={colors.foreground} />
          </IconButton>
        )
      }
    >
      <Loaded query={query} skeleton={<FeedbackSkeleton />} missing={t('feedback.notFound')}>
        {(detail) => <LoadedIssue detail={detail} onRefresh={query.refetch} />}
      </Loaded>
    </Screen>
  );
}

interface LoadedIssueProps {
  detail: FeedbackDetailOutput;
  onRefresh: () => Promise<unknown>;
}

function LoadedIssue({ detail: { issue, comments }, onRefresh }: LoadedIssueProps) {
  const [isRefreshing, refresh] = useRefresh(onRefresh);
  return (
    // The composer lies at the foot of this box, which ends above the keyboard.
    <View className="flex-1">
      <FormScroll
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        contentContainerClassName="gap-4 p-4 pb-safe-offset-[88px]"
      >
        <FeedbackIssue issue={issue} />
        <FeedbackComments comments={comments} />
      </FormScroll>
      <FeedbackComposer issueNumber={issue.number} />
    </View>
  );
}

function NoIssue() {
  const { t } = useTranslation();
  return (
    <Screen title={t('feedback.detailTitle')}>
      <Missing title={t('feedback.notFound')} />
    </Screen>
  );
}
