/*
 * Lists the comments on a feedback issue under a heading with their number, or says that there are
 * none. Each comment becomes a card with its author, age, text rendered from Markdown and
 * reactions.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { GithubComment } from '@/contract/feedback';
import { Card } from '@/ui/Card';
import { Age } from '@/ui/format/Age';
import { Text } from '@/ui/Text';
import { FeedbackMarkdown } from './FeedbackMarkdown';
import { FeedbackReactions } from './FeedbackReactions';
import { GitHubAuthor } from './GitHubAuthor';

/**
 * The heading counts the comments it was given, so a partial list would show a partial number.
 * They appear in the order received. A comment without a user keeps its age and loses only the
 * author, and a missing body is rendered as empty text.
 */
export function FeedbackComments({ comments }: { comments: readonly GithubComment[] }) {
  const { t } = useTranslation();
  return (
    <View className="gap-3 border-t border-border pt-4">
      <Text role="heading" weight="semibold">
        {t('feedback.comments', { count: comments.length })}
      </Text>
      {comments.length === 0 && (
        <Text size="sm" className="py-6 text-center text-muted-foreground">
          {t('feedback.noComments')}
        </Text>
      )}
      {comments.map(({ id, user, created_at: createdAt, body, reactions }) => (
        <Card key={id} role="article" className="gap-2">
          <View className="flex-row items-center gap-2">
            {user && <GitHubAuthor user={user} size={22} />}
            <Text variant="caption">
              <Age time={createdAt} />
            </Text>
          </View>
          <FeedbackMarkdown markdown={body ?? ''} />
          <FeedbackReactions reactions={reactions} />
        </Card>
      ))}
    </View>
  );
}
