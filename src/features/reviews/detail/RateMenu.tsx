import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { RateActions } from '../actions/RateActions';

/** The three dots in the title bar, and what they open. */
export function RateMenu({ rate }: { rate: Rate }) {
  const leaveScreen = useLeaveScreen();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <IconButton aria-label={t('common.more')} onPress={() => setIsOpen(true)}>
        <EllipsisVertical size={20} color={colors.foreground} />
      </IconButton>
      <RateActions rate={rate} visible={isOpen} onClose={() => setIsOpen(false)} showShare onDeleted={leaveScreen} />
    </>
  );
}
