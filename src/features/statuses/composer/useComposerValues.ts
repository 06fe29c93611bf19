import { useEffect, useRef, useState } from 'react';
import { changesOf, isEqual } from '@/frame/write/changes';
import { clearComposerDraft, saveComposerDraft, type ComposerDraft } from './composerDrafts';
import type { ComposerValues } from './composerValues';

type ChangeValues = (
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
  const [values, setValues] = useState(isOut ? start : { ...start, ...kept?.values });
  const [offer, setOffer] = useState(isOut && kept && !isEqual({ ...start, ...kept.values }, start) ? kept : null);
  const latest = useRef(values);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  function show(next: ComposerValues, stillOffered: ComposerDraft | null) {
    latest.current = next;
    setValues(next);
    setOffer(stillOffered);
  }

  const change: ChangeValues = (changes) => {
    // An upload may end after people have left, and gone on writing in the next composer.
    if (isLocked || !isOpen.current) return;
    const changed = { ...latest.current, ...(typeof changes === 'function' ? changes(latest.current) : changes) };
    // Other words take the place of what is offered; an option only joins it.
    const older = changed.text === latest.current.text ? offer : null;
    show(changed, older);
    if (!draftKey) return;
    const unsent = isOut ? { ...older?.values, ...changesOf(start, changed) } : changed;
    if (isOut ? isEqual(unsent, {}) : saysNothing(changed, start)) void clearComposerDraft(draftKey);
    else saveComposerDraft(draftKey, unsent);
  };

  const loadOffer = () => show({ ...start, ...offer?.values, ...changesOf(start, latest.current) }, null);

  return { values, change, offer, loadOffer };
}

/** Options without words are no draft: whoever writes the next post would send it to the audience of one that was given up. */
const saysNothing = ({ text, ...now }: ComposerValues, start: ComposerValues) =>
  ['', start.text.trimEnd()].includes(text.trimEnd()) &&
  (['warning', 'media', 'poll'] as const).every((field) => isEqual(now[field], start[field]));
