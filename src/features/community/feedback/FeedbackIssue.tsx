import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { GithubIssue } from '@/contract/feedback';
import { Age } from '@/ui/format/Age';
import { Text } from '@/ui/Text';
import { FeedbackLabels } from './FeedbackLabels';
import { FeedbackMarkdown } from './FeedbackMarkdown';
import { FeedbackReactions } from './FeedbackReactions';
import { GitHubAuthor } from './GitHubAuthor';
import { StateBadge } from './StateBadge';

export function FeedbackIssue({ issue }: { issue: GithubIssue }) {
  const { t } = useTranslation();
  const { state, labels, title, user, created_at: createdAt, body, reactions } = issue;
  return (
    <>
      <View className="flex-row flex-wrap items-center gap-1.5">
        <StateBadge state={state} />
        <FeedbackLabels labels={labels} />
      </View>
      <Text role="heading" selectable size="xl" weight="bold">
        {title}
      </Text>
      <View className="flex-row items-center gap-2">
        {user && <GitHubAuthor user={user} size={24} />}
        <Text size="sm" className="text-muted-foreground">
          · <Age time={createdAt} />
        </Text>
      </View>
      {body ? (
        <FeedbackMarkdown markdown={body} />
      ) : (
        <Text className="text-muted-foreground">{t('feedback.noBody')}</Text>
      )}
      <FeedbackReactions reactions={reactions} />
    </>
  );
}
