import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { plainExcerpt } from '@/richtext/plainExcerpt';
import { Text } from '@/ui/Text';

/** How the topic begins. One that may give a plot away waits until asked for. */
export function TopicExcerpt({ topic: { excerpt, isSpoiler } }: { topic: TopicListItem }) {
  const { t } = useTranslation('forum');
  const [isRevealed, setIsRevealed] = useState(false);
  const text = plainExcerpt(excerpt);
  if (!text) return null;
  if (isSpoiler && !isRevealed) {
    return (
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => setIsRevealed(true)}
        className="self-start rounded-lg border border-border px-2.5 py-1.5 active:opacity-70"
      >
        <Text variant="caption">
          {t('topic_spoiler_warning')} [{t('show')}]
        </Text>
      </Pressable>
    );
  }
  return (
    <Text size="sm" variant="muted" numberOfLines={2}>
      {text}
    </Text>
  );
}
