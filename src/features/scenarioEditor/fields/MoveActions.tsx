import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useTranslation } from 'react-i18next';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { SmallIconButton } from '@/ui/SmallIconButton';

interface MoveActionsProps {
  index: number;
  isLast: boolean;
  onMove: (to: number) => void;
}

/** For rows whose order counts. The second of two quick taps must not move back what has come under the finger. */
export function MoveActions({ index, isLast, onMove }: MoveActionsProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <SecondTapGuard moved={index} className="flex-row gap-1">
      <SmallIconButton
        icon={ArrowUp}
        label={t('authors_move_up')}
        disabled={index === 0}
        onPress={() => onMove(index - 1)}
      />
      <SmallIconButton
        icon={ArrowDown}
        label={t('authors_move_down')}
        disabled={isLast}
        onPress={() => onMove(index + 1)}
      />
    </SecondTapGuard>
  );
}
