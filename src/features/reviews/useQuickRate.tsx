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

  // A late answer to what was sent from one opening leaves the next one open.
  const close = () =>
    setOpening((current) => (current.count === opening.count ? { ...current, visible: false } : current));
  const sheet = (
    <QuickRateSheet
      key={opening.count}
      modId={modId}
      visible={opening.visible}
      score={opening.score}
      onClose={close}
    />
  );
  return { open, sheet };
}
