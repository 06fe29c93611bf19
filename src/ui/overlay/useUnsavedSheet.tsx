import { useState } from 'react';
import { useLeaveQuestion } from '../fields/unsaved/useLeaveQuestion';
import { useUnsavedChangesGuard } from '../fields/unsaved/useUnsavedChangesGuard';

interface Sheet {
  visible: boolean;
  onClose: () => void;
}

/** For a sheet around a form: whoever would lose something there is asked first. */
export function useUnsavedSheet({ visible, onClose }: Sheet) {
  const [isUnsaved, setIsUnsaved] = useState(false);
  const ask = useLeaveQuestion();
  return {
    /** For the `UnsavedInSheet` around the form. */
    setIsUnsaved,
    close: () => (isUnsaved ? ask(onClose) : onClose()),
    /** It waits beneath the new screen. */
    onRouteChange: () => isUnsaved || onClose(),
    /** To be drawn beside the sheet. */
    screenGuard: visible && isUnsaved && <ScreenGuard onLeave={onClose} />,
  };
}

/** The sheet would go with the screen that has opened it. */
function ScreenGuard({ onLeave }: { onLeave: () => void }) {
  useUnsavedChangesGuard(true, false, onLeave);
  return null;
}
