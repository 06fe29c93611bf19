import Ellipsis from 'lucide-react-native/icons/ellipsis';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { Badge } from '@/ui/Badge';
import { PressableCard } from '@/ui/Card';
import { formatNumber } from '@/ui/format/formatNumber';
import { Text } from '@/ui/Text';
import { RateActions } from './actions/RateActions';
import { IconTextButton } from './item/IconTextButton';
import { RateAuthor } from './item/RateAuthor';
import { RateItemRemark } from './item/RateItemRemark';
import { RateScenarioLine } from './item/RateScenarioLine';
import { useItemSurface, type ItemVariant } from './item/useItemSurface';
import { hasRateDetails, RateDetails } from './RateDetails';
import { hasRemarkContent } from './RateRemark';
import { RateReactionButtons } from './reactions/RateReactionButtons';
import { TranslateButton } from './translation/TranslateButton';
import { useRateTranslation } from './translation/useRateTranslation';
import { OtherVersionsButton } from './versions/OtherVersionsButton';

const BADGE_FROM = 50;

export interface RateItemProps {
  rate: Rate;
  /** Names the scenario, for lists of several. */
  showScenario?: boolean;
  variant?: ItemVariant;
  showDivider?: boolean;
}

/** One review in a list. */
export function RateItem({ rate, showScenario = false, variant = 'card', showDivider = false }: RateItemProps) {
  const router = useRouter();
  const { t } = useTranslation(['scenario', 'translation']);
  const { colors } = useTheme();
  const surface = useItemSurface(variant, showDivider);
  const translation = useRateTranslation(rate);
  const openDetail = () => router.push({ pathname: '/rate/[id]', params: { id: rate._id } });
  return (
    <PressableCard role="article" onPress={openDetail} className={surface.className} style={surface.style}>
      <View className="flex-row items-center gap-3">
        <RateAuthor rate={rate} />
        <MoreButton rate={rate} />
      </View>
      {showScenario && <RateScenarioLine mod={rate.mod} />}
      {rate.remarkLength > BADGE_FROM && (
        <Badge variant="outline" size="sm">
          <Text>{t('Rate.text_length', { count: rate.remarkLength })}</Text>
        </Badge>
      )}
      {hasRemarkContent(rate) && (
        <RateItemRemark
          rate={rate}
          translatedText={translation.translatedText}
          ground={variant === 'page' ? colors.background : colors.card}
          onExpand={openDetail}
        />
      )}
      {(hasRateDetails(rate) || rate.otherVersionIds.length > 0) && (
        <View className="gap-2">
          <RateDetails rate={rate} />
          <OtherVersionsButton rate={rate} />
        </View>
      )}
      <View className="flex-row flex-wrap items-center gap-4">
        <RateReactionButtons rate={rate} />
        <IconTextButton
          icon={MessageCircle}
          iconSize={18}
          text={formatNumber(rate.commentCount)}
          label={t('translation:comment.title')}
          onPress={openDetail}
        />
        {translation.canTranslate && <TranslateButton translation={translation} />}
      </View>
    </PressableCard>
  );
}

function MoreButton({ rate }: { rate: Rate }) {
  const { t } = useTranslation('scenario');
  const { colors } = useTheme();
  // Hardly any menu of a list is ever opened: none is made until then.
  const [menu, setMenu] = useState<'unused' | 'open' | 'closed'>('unused');
  return (
    <>
      <Pressable role="button" aria-label={t('web.more_actions')} hitSlop={8} onPress={() => setMenu('open')}>
        <Ellipsis size={18} color={colors.mutedForeground} />
      </Pressable>
      {menu !== 'unused' && (
        <RateActions rate={rate} visible={menu === 'open'} onClose={() => setMenu('closed')} showShare />
      )}
    </>
  );
}
