import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import { useTranslation } from 'react-i18next';
import type { ModDetail } from '@/contract/mod';
import { playModRefOf } from '@/features/plays/playModRefOf';
import { showQuickLog } from '@/features/plays/showQuickLog';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { ActionButton } from './ActionButton';

export function LogPlayButton({ scenario }: { scenario: ModDetail }) {
  const { t } = useTranslation('scenario');
  const asMember = useMemberAction();
  return (
    <ActionButton
      icon={NotebookPen}
      label={t('detail.log_play')}
      onPress={asMember(() => showQuickLog(playModRefOf(scenario)))}
    />
  );
}
