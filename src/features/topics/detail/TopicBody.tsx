import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ModSummaryRow } from '@/catalogue/ModSummaryRow';
import type { TopicDto } from '@/contract/topic';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { SpoilerGate } from '@/ui/SpoilerGate';
import { Heading, Text } from '@/ui/Text';
import { TopicByline } from './TopicByline';

/** What was written. A spoiler stays hidden until asked for, and then open while this topic is on screen. */
export function TopicBody({ topic }: { topic: TopicDto }) {
  const { t } = useTranslation('forum');
  const [isRevealed, setIsRevealed] = useState(!topic.isSpoiler);
  return (
    <View className="gap-4 p-4">
      <View className="gap-3">
        <Heading selectable>
          {topic.title}
        </Heading>
        <TopicByline topic={topic} />
      </View>
      <TopicStats topic={topic} />
      {topic.relatedMods.length > 0 && (
        <View className="gap-2">
          {topic.relatedMods.map((mod) => (
            <ModSummaryRow key={mod._id} mod={mod} />
          ))}
        </View>
      )}
      {topic.isSpoiler && isRevealed && (
        <View className="rounded-xl px-3 py-2" style={{ backgroundColor: 'rgba(239, 68, 68, 0.1)' }}>
          <Text size="sm" className="text-destructive">
            {t('topic_spoiler_warning')}
          </Text>
        </View>
      )}
      {isRevealed ? (
        <MarkdownContent markdown={topic.content} />
      ) : (
        <SpoilerGate
          warning={t('topic_spoiler_warning')}
          actionLabel={t('view_content')}
          onReveal={() => setIsRevealed(true)}
        />
      )}
    </View>
  );
}

function TopicStats({ topic: { readCount, likeCount, commentCount } }: { topic: TopicDto }) {
  const { t } = useTranslation('forum');
  const stats = [
    `${readCount} ${t('topic_stat_reads', { count: readCount })}`,
    `${likeCount} ${t('topic_stat_likes', { count: likeCount })}`,
    `${commentCount} ${t('topic_stat_comments', { count: commentCount })}`,
  ];
  return (
    <View className="flex-row flex-wrap gap-x-4 gap-y-1">
      {stats.map((stat) => (
        <Text key={stat} size="sm" className="text-muted-foreground">
          {stat}
        </Text>
      ))}
    </View>
  );
}
