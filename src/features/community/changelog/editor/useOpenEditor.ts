import { useState } from 'react';
import type { Changelog } from '@/contract/changelog';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { useLeaveQuestion } from '@/ui/fields/unsaved/useLeaveQuestion';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';

interface OpenEditor {
  /** Another one for each opening. */
  key: number;
  /** What it was opened on or has been saved as; none for what is new. */
  draft?: Changelog;
  isChanged?: boolean;
}

/** Which draft is being written. What was typed is given up only by those who say so. */
export function useOpenEditor() {
  const ask = useLeaveQuestion();
  const [editor, setEditor] = useState<OpenEditor | null>(null);
  const isUploading = useIsUploading();
  const isChanged = !!editor && (editor.isChanged || isUploading);
  useUnsavedChangesGuard(isChanged);

  function replaceBy(next: OpenEditor | null) {
    if (isChanged) void ask(() => setEditor(next));
    else setEditor(next);
  }

  return {
    editor,
    open: (draft?: Changelog) => replaceBy({ key: Date.now(), draft }),
    /** A screenshot may come when its editor has long been closed. */
    markChanged: (key: number) =>
      setEditor((current) => (current?.key === key ? { ...current, isChanged: true } : current)),
    /** Saved, but still open: the next save goes to the same draft. */
    keepAs: (draft: Changelog) => setEditor((current) => current && { ...current, draft, isChanged: false }),
    close: (isSaved: boolean) => (isSaved ? setEditor(null) : replaceBy(null)),
    /** Another draft that is being written stays open beneath. */
    closePublished: (id: string) =>
      setEditor((current) => (current?.isChanged && current.draft?.id !== id ? current : null)),
  };
}
