import Bookmark from 'lucide-react-native/icons/bookmark';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { showAddToCollection } from '@/catalogue/showAddToCollection';
import type { ModDetail } from '@/contract/mod';
import { useQuickRate } from '@/features/reviews/useQuickRate';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { formatNumber } from '@/ui/format/formatNumber';
import { FloatingBar } from '@/ui/screen/FloatingBar';
import { Text } from '@/ui/Text';

/** The two things that people come back for, at hand wherever they are on the page. */
export function BottomDock({ scenario: { _id, markCount } }: { scenario: Pick<ModDetail, '_id' | 'markCount'> }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const asMember = useMemberAction();
  const { open, sheet } = useQuickRate(_id);
  const collect = () => {
    hapticLight();
    showAddToCollection('Mod', _id);
  };
  return (
    <FloatingBar className="gap-2 p-1.5">
      <Pressable
        role="button"
        {...named(t('web.collect'), markCount > 0 ? formatNumber(markCount) : undefined)}
        hitSlop={8}
        onPress={asMember(collect)}
        className="h-11 min-w-14 items-center justify-center active:opacity-70"
      >
        <Bookmark size={21} color={colors.ink700} />
        {markCount > 0 && (
          <Text weight="medium" className="text-[10px] leading-3 text-ink-500">
            {formatNumber(markCount)}
          </Text>
        )}
      </Pressable>
      <Button variant="gradient" onPress={() => open()} className="min-h-11 flex-1">
        {t('web.rate')}
      </Button>
      {sheet}
    </FloatingBar>
  );
}
