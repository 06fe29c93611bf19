import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function TopicLatestBody({ topic }: { topic: TopicListItem }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/topic/[id]', params: { id: topic._id } })}
      className="mt-2"
    >
      <Text
        weight="semibold"
        color={colors.ink900}
        numberOfLines={2}
        className="text-[14.5px] leading-[21px]"
      >
        {topic.title}
      </Text>
      <Text size="xs" color={colors.ink400} className="mt-[5px]">
        {t('home.replyCount', { count: topic.commentCount })}
      </Text>
    </Pressable>
  );
}
