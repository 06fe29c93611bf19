import { useState } from 'react';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { QuickRateSheet } from './quickRate/QuickRateSheet';

/** Opens the sheet for a quick review. Whoever uses it draws `sheet` once, anywhere. */
export function useQuickRate(modId: string) {
  const asMember = useMemberAction();
  const [opening, setOpening] = useState<{ visible: boolean; score?: number; count: number }>({
    visible: false,
    count: 0,
  });

  const open = asMember((score?: number) =>
    setOpening(({ count }) => ({ visible: true, score, count: count + 1 })),
  );

  const sheet = (
    <QuickRateSheet
      modId={modId}
      visible={opening.visible}
      score={opening.score}
      formKey={opening.count}
      onClose={() => setOpening((current) => ({ ...current, visible: false }))}
    />
  );
  return { open, sheet };
}
