import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ModDetail, ModListItem } from '@/contract/mod';
import { ConfirmSheet } from '@/ui/overlay/ConfirmSheet';
import { OptionSheet } from '@/ui/overlay/OptionSheet';
import { MergeTargetSheet } from './MergeTargetSheet';
import { type MenuQuestion, useScenarioMenu } from './useScenarioMenu';
import { useScenarioWrites } from './useScenarioWrites';

interface ScenarioActionsProps {
  scenario: ModDetail;
  visible: boolean;
  onClose: () => void;
}

/** The menu of the page, and the sheets that its rows lead to. */
export function ScenarioActions({ scenario, visible, onClose }: ScenarioActionsProps) {
  const { t } = useTranslation('scenario');
  const writes = useScenarioWrites(scenario._id);
  const [isPicking, setIsPicking] = useState(false);
  // The last question stays while its sheet leaves the screen.
  const [question, setQuestion] = useState<MenuQuestion>();
  const [isAsking, setIsAsking] = useState(false);
  const ask = (next: MenuQuestion) => {
    setQuestion(next);
    setIsAsking(true);
  };
  const askToMerge = (target: ModListItem) =>
    ask({
      title: t('web.scenario_merge_confirm_title'),
      message: t('web.scenario_merge_confirm_message', { source: scenario.title, target: target.title }),
      confirmLabel: t('web.confirm'),
      onConfirm: () => writes.mergeInto(target._id),
    });
  const options = useScenarioMenu({ scenario, writes, ask, pickTarget: () => setIsPicking(true) });

  return (
    <>
      <OptionSheet visible={visible} onClose={onClose} options={options} />
      {question && <ConfirmSheet {...question} visible={isAsking} onClose={() => setIsAsking(false)} />}
      <MergeTargetSheet
        visible={isPicking}
        onClose={() => setIsPicking(false)}
        excludeId={scenario._id}
        onPick={askToMerge}
      />
    </>
  );
}
