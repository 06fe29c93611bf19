import { useEffect, useRef, useState } from 'react';
import { changesOf, isEqual } from '@/frame/write/changes';
import { clearComposerDraft, saveComposerDraft, type ComposerDraft } from './composerDrafts';
import type { ComposerValues } from './composerValues';

export type ChangeValues = (
  changes: Partial<ComposerValues> | ((latest: ComposerValues) => Partial<ComposerValues>),
) => void;

interface ComposerValuesOptions {
  start: ComposerValues;
  /** What was left unsent here the last time. */
  kept?: ComposerDraft | null;
  /** A post that is out already opens as it stands, and what was left unsent is only offered. */
  isOut: boolean;
  draftKey?: string;
  /** What is on its way can't be changed any more. */
  isLocked: boolean;
}

/** What stands in the composer, kept on the device under the key until it is sent. */
export function useComposerValues({ start, kept, isOut, draftKey, isLocked }: ComposerValuesOptions) {
  const [drafted] = useState({ ...start, ...kept?.values });
  const [values, setValues] = useState(isOut ? start : drafted);
  const [offer, setOffer] = useState(kept && !isEqual(drafted, values) ? kept : null);
  const latest = useRef(values);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  function show(next: ComposerValues) {
    latest.current = next;
    setValues(next);
    setOffer(null);
  }

  const change: ChangeValues = (changes) => {
    // An upload may end after people have left, and gone on writing in the next composer.
    if (isLocked || !isOpen.current) return;
    const changed = { ...latest.current, ...(typeof changes === 'function' ? changes(latest.current) : changes) };
    show(changed);
    if (!draftKey) return;
    if (isEqual(changed, start)) void clearComposerDraft(draftKey);
    else saveComposerDraft(draftKey, isOut ? changesOf(start, changed) : changed);
  };

  return { values, change, offer, loadOffer: () => show(drafted) };
}
