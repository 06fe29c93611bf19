import { useEffect, useRef, useState } from 'react';
import { clearComposerDraft, saveComposerDraft } from './composerDrafts';
import type { ComposerValues } from './composerValues';

export type ChangeValues = (
  changes: Partial<ComposerValues> | ((latest: ComposerValues) => Partial<ComposerValues>),
) => void;

interface ComposerValuesOptions {
  start: ComposerValues;
  /** What was left unsent here the last time. */
  kept?: ComposerValues;
  draftKey?: string;
  /** What is on its way can't be changed any more. */
  isLocked: boolean;
}

/** What stands in the composer, kept on the device under the key until it is sent. */
export function useComposerValues({ start, kept, draftKey, isLocked }: ComposerValuesOptions) {
  const [values, setValues] = useState({ ...start, ...kept });
  const latest = useRef(values);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  const change: ChangeValues = (changes) => {
    // An upload may end after people have left, and gone on writing in the next composer.
    if (isLocked || !isOpen.current) return;
    const changed = { ...latest.current, ...(typeof changes === 'function' ? changes(latest.current) : changes) };
    latest.current = changed;
    setValues(changed);
    if (!draftKey) return;
    if (JSON.stringify(changed) === JSON.stringify(start)) void clearComposerDraft(draftKey);
    else saveComposerDraft(draftKey, changed);
  };

  return { values, change };
}
