import { useTranslation } from 'react-i18next';
import type { ModDetail } from '@/contract/mod';
import { playModRefOf } from '@/features/plays/playModRefOf';
import { showQuickLog } from '@/features/plays/showQuickLog';
import { useMyRate } from '@/features/reviews/queries';
import { useQuickRate } from '@/features/reviews/useQuickRate';
import { OptionSheet } from '@/ui/overlay/OptionSheet';

interface PlayedPromptProps {
  scenario: ModDetail;
  visible: boolean;
  onClose: () => void;
}

/** Asks who has just played the scenario to log the evening, and to review it if they haven't. */
export function PlayedPrompt({ scenario, visible, onClose }: PlayedPromptProps) {
  const { t } = useTranslation(['scenario', 'people']);
  const { isRated } = useMyRate(scenario._id);
  const { open, sheet } = useQuickRate(scenario._id);
  const log = {
    key: 'log',
    label: t('people:play.log_this_play'),
    hint: t('people:play.log_this_play_desc'),
    onPress: () => showQuickLog(playModRefOf(scenario)),
  };
  const rate = { key: 'rate', label: t('web.rate'), hint: t('Rate.played_prompt_desc'), onPress: () => open() };
  return (
    <>
      <OptionSheet
        visible={visible}
        onClose={onClose}
        scene="success"
        title={t('Rate.played_prompt_title')}
        options={isRated ? [log] : [log, rate]}
      />
      {sheet}
    </>
  );
}
