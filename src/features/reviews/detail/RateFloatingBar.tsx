import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { formatNumber } from '@/ui/format/formatNumber';
import { FloatingBar } from '@/ui/screen/FloatingBar';
import { useShareRate } from '../actions/useShareRate';
import { IconTextButton } from '../item/IconTextButton';
import { RateReactionButtons } from '../reactions/RateReactionButtons';

interface RateFloatingBarProps {
  rate: Rate;
  onComments: () => void;
}

/** Reactions, comments and sharing, always at hand over the text. */
export function RateFloatingBar({ rate, onComments }: RateFloatingBarProps) {
  const { t } = useTranslation();
  const share = useShareRate(rate);
  return (
    <FloatingBar className="px-2 py-3.5">
      <RateReactionButtons rate={rate} size={22} />
      <IconTextButton
        icon={MessageCircle}
        iconSize={22}
        text={formatNumber(rate.commentCount)}
        label={t('comment.title')}
        hitSlop={10}
        onPress={onComments}
      />
      <IconTextButton icon={Share2} iconSize={22} text={t('common.share')} hitSlop={10} onPress={share} />
    </FloatingBar>
  );
}
