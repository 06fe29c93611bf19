import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { RateStars } from '@/catalogue/RateStars';
import type { Rate } from '@/contract/rate';
import { useAppSettings } from '@/platform/appSettings';
import { nameInLine } from '@/ui/format/nameInLine';
import { showUserCard } from '@/ui/people/showUserCard';
import { Text } from '@/ui/Text';
import { RATE_TYPE_LABEL_KEYS, RATE_TYPES, RATE_VIEW_LABEL_KEYS } from '../rateVocabulary';
import { minuteText } from './minuteText';
import { ReviewerAvatar } from './ReviewerAvatar';
import { useReviewerName } from './useReviewerName';

/** Who wrote it, with what score, from which seat and when. */
export function RateAuthor({ rate }: { rate: Rate }) {
  const { t } = useTranslation();
  const { showRateScores } = useAppSettings();
  const name = useReviewerName(rate);
  const userId = rate.isAnonymous ? '' : rate.user._id;
  const showStars = showRateScores && rate.type === RATE_TYPES.Rate && rate.rate > 0;
  const meta = [t(RATE_TYPE_LABEL_KEYS[rate.type]), t(RATE_VIEW_LABEL_KEYS[rate.view]), minuteText(rate.createdAt)];
  return (
    <Pressable
      role={userId ? 'button' : undefined}
      tabIndex={userId ? 0 : -1}
      // With nobody to show it still takes the press: switched off, it would let the card around it open.
      onPress={() => userId && showUserCard(userId)}
      className="flex-1 flex-row items-center gap-3"
    >
      <ReviewerAvatar rate={rate} />
      <View className="flex-1">
        <Text weight="semibold" numberOfLines={1}>
          {nameInLine(name)}
        </Text>
        <View className="flex-row flex-wrap items-center gap-x-1.5">
          {showStars && <RateStars value={rate.rate} size="sm" compact />}
          <Text numberOfLines={1} className="shrink text-[11px] text-muted-foreground">
            {meta.filter(Boolean).join('\u00a0 ')}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}
