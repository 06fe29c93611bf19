import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { SpoilerGate } from '@/ui/SpoilerGate';
import { Text } from '@/ui/Text';
import { isSpoiler } from '../isSpoiler';
import { RateDetails } from '../RateDetails';
import { hasRemarkContent } from '../RateRemark';
import { RateBody } from '../translation/RateBody';
import { TranslateButton } from '../translation/TranslateButton';
import { useRateTranslation } from '../translation/useRateTranslation';
import { OtherVersionsButton } from '../versions/OtherVersionsButton';

/** The remark, folded while it may give the plot away, and how it was played. */
export function RateDetailBody({ rate }: { rate: Rate }) {
  const { t } = useTranslation();
  const [isRevealed, setIsRevealed] = useState(false);
  return (
    <View className="gap-4 p-4">
      {isSpoiler(rate) && !isRevealed ? (
        <SpoilerGate
          warning={t('rate.spoilerWarning')}
          actionLabel={t('rate.viewContent')}
          onReveal={() => setIsRevealed(true)}
        />
      ) : hasRemarkContent(rate) ? (
        <TranslatableRemark rate={rate} />
      ) : (
        <Text className="py-4 text-center text-muted-foreground">{t('rate.noContent')}</Text>
      )}
      <View className="gap-3">
        <RateDetails rate={rate} />
        <OtherVersionsButton rate={rate} />
      </View>
    </View>
  );
}

function TranslatableRemark({ rate }: { rate: Rate }) {
  const translation = useRateTranslation(rate);
  return (
    <View className="gap-3">
      <RateBody rate={rate} translatedText={translation.translatedText} size="base" />
      {translation.canTranslate && <TranslateButton translation={translation} />}
    </View>
  );
}
