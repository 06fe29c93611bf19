import { LinearGradient } from 'expo-linear-gradient';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { Text } from '@/ui/Text';
import { isSpoiler } from '../isSpoiler';
import { RateBody } from '../translation/RateBody';

const CLIPPED_FROM = 160;
const CLIP_HEIGHT = 160;
const FADE_HEIGHT = 24;

interface RateItemRemarkProps {
  rate: Rate;
  translatedText: string | null;
  /** The colour that the remark stands on. */
  ground: string;
  onExpand: () => void;
}

/** The remark: folded when readers say that it gives the plot away, and cut when it is long. */
export function RateItemRemark({ rate, translatedText, ground, onExpand }: RateItemRemarkProps) {
  const { t } = useTranslation();
  const [isRevealed, setIsRevealed] = useState(false);
  if (isSpoiler(rate) && !isRevealed) return <SpoilerFold onPress={() => setIsRevealed(true)} />;

  const body = <RateBody rate={rate} translatedText={translatedText} size="sm" />;
  if (rate.remarkLength <= CLIPPED_FROM) return body;
  return (
    <View className="gap-1">
      {/* What is only hidden, a browser scrolls to a link that gets the keyboard, and never back. */}
      <View className="overflow-hidden web:overflow-clip" style={{ maxHeight: CLIP_HEIGHT }}>
        {body}
        {/* Or the edge would go through the middle of a line. */}
        <LinearGradient
          colors={[toRgba(ground, 0), ground]}
          style={{
            position: 'absolute',
            top: CLIP_HEIGHT - FADE_HEIGHT,
            right: 0,
            left: 0,
            height: FADE_HEIGHT,
            pointerEvents: 'none',
          }}
        />
      </View>
      <Pressable role="link" hitSlop={8} onPress={onExpand} className="self-start">
        <Text size="sm" className="text-primary">
          {t('common.expand')}
        </Text>
      </Pressable>
    </View>
  );
}

function SpoilerFold({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="flex-row items-center justify-center gap-2 rounded-xl bg-muted py-4"
    >
      <EyeOff size={16} color={colors.mutedForeground} />
      <Text size="sm" className="text-muted-foreground">
        {t('rate.showSpoiler')}
      </Text>
    </Pressable>
  );
}
