import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { FloatingBar } from '@/ui/FloatingBar';
import { Text } from '@/ui/Text';
import { formatNumber } from '@/ui/formatNumber';
import { useShareRate } from '../actions/useShareRate';
import { RateReactionButtons } from '../reactions/RateReactionButtons';

interface RateFloatingBarProps {
  rate: Rate;
  onComments: () => void;
}

/** Reactions, comments and sharing, always at hand over the text. */
export function RateFloatingBar({ rate, onComments }: RateFloatingBarProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const share = useShareRate(rate);
  return (
    <FloatingBar className="px-2 py-3.5">
      <RateReactionButtons rate={rate} size={22} />
      <BarButton label={t('comment.title')} text={formatNumber(rate.commentCount)} onPress={onComments}>
        <MessageCircle size={22} color={colors.mutedForeground} />
      </BarButton>
      <BarButton label={t('common.share')} text={t('common.share')} onPress={share}>
        <Share2 size={22} color={colors.mutedForeground} />
      </BarButton>
    </FloatingBar>
  );
}

interface BarButtonProps {
  label: string;
  text: string;
  onPress: () => void;
  /** The icon. */
  children: ReactNode;
}

function BarButton({ label, text, onPress, children }: BarButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={10}
      onPress={onPress}
      className="flex-row items-center gap-1.5"
    >
      {children}
      <Text size="sm" className="text-muted-foreground">
        {text}
      </Text>
    </Pressable>
  );
}
