import { ownKey } from '@/platform/draftFiles';
import { inOrderFor } from '../api/inOrderFor';

/**
 * What is done with one draft happens in order: sending it, taking out what was sent, and reading it. So whoever opens its
 * editor again on a slow line waits, and finds what is left. The step gets the draft of whoever is there as it begins, since
 * by its end it may be somebody else.
 */
export function inDraft<Result>(key: string, step: (ownKey: string) => Promise<Result>): Promise<Result> {
  const own = ownKey(key);
  return inOrderFor(own, () => step(own));
}
