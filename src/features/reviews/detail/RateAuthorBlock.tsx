import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { RateStars } from '@/catalogue/RateStars';
import type { Rate } from '@/contract/rate';
import { Age } from '@/ui/format/Age';
import { nameInLine } from '@/ui/format/nameInLine';
import { Tag } from '@/ui/Tag';
import { Text } from '@/ui/Text';
import { isSpoiler } from '../isSpoiler';
import { ReviewerAvatar } from '../item/ReviewerAvatar';
import { useReviewerName } from '../item/useReviewerName';
import { RATE_TYPE_LABEL_KEYS, RATE_VIEW_LABEL_KEYS } from '../rateVocabulary';

export function RateAuthorBlock({ rate }: { rate: Rate }) {
  const router = useRouter();
  const { t } = useTranslation();
  const name = useReviewerName(rate);
  const userId = rate.isAnonymous ? '' : rate.user._id;
  const tags = [RATE_TYPE_LABEL_KEYS[rate.type], RATE_VIEW_LABEL_KEYS[rate.view]];
  if (isSpoiler(rate)) tags.push('rate.spoiler');
  return (
    <View className="gap-3 px-4 pt-4">
      <View className="flex-row items-center gap-3">
        <Pressable
          role={userId ? 'link' : undefined}
          disabled={!userId}
          onPress={() => router.push({ pathname: '/user/[id]', params: { id: userId } })}
          className="flex-1 flex-row items-center gap-3"
        >
          <ReviewerAvatar rate={rate} size="lg" />
          <View className="flex-1">
            <Text weight="semibold" numberOfLines={1}>
              {nameInLine(name)}
            </Text>
            <Text size="sm" className="text-muted-foreground">
              <Age time={rate.createdAt} />
            </Text>
          </View>
        </Pressable>
        {rate.rate !== 0 && <Score value={rate.rate} />}
      </View>
      <View className="flex-row flex-wrap gap-2">
        {tags.map((key) => (
          // In the middle: Latin and Asian letters make tags of different heights.
          <Tag key={key} label={t(key)} style={{ alignSelf: 'center' }} />
        ))}
      </View>
    </View>
  );
}

function Score({ value }: { value: number }) {
  return (
    <View className="items-end">
      <Text aria-hidden weight="bold" className="text-rating" style={{ fontSize: 28, lineHeight: 34 }}>
        {value.toFixed(1)}
      </Text>
      <RateStars value={value} size="sm" compact />
    </View>
  );
}
