import { useEffect, useState } from 'react';
import { inDraft } from './inDraft';

/** False while something is being sent from the draft. A form that changes a record reads it afterwards. */
export function useIsAtRest(draftKey: string) {
  const [restingKey, setRestingKey] = useState<string>();
  useEffect(() => {
    let isWaiting = true;
    void inDraft(draftKey, async () => isWaiting && setRestingKey(draftKey));
    return () => void (isWaiting = false);
  }, [draftKey]);
  return restingKey === draftKey;
}
