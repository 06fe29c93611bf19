import { usePreventRemove } from 'expo-router';
import { use, useLayoutEffect } from 'react';
import { useHoldScreen } from '@/frame/api/useHoldScreen';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { UnsavedInSheet } from './UnsavedInSheet';
import { useLeaveQuestion } from './useLeaveQuestion';

/**
 * While something is unsaved, the screen keeps what it shows, and people are asked before it goes away, or the sheet around
 * the form; so they are while a file is being uploaded, which would be lost. A save under way already holds the changes:
 * leaving loses nothing then. Screens opened on top of it don't matter.
 */
export function useUnsavedChangesGuard(isChanged: boolean, isSaving = false) {
  const ask = useLeaveQuestion();
  const tellSheet = use(UnsavedInSheet);
  const isUploading = useIsUploading();
  useHoldScreen(isChanged);
  const isUnsaved = (isChanged && !isSaving) || isUploading;
  useLayoutEffect(() => {
    tellSheet?.(isUnsaved);
    return () => tellSheet?.(false);
  }, [tellSheet, isUnsaved]);
  usePreventRemove(isUnsaved && !tellSheet, ({ repeat }) => ask(repeat));
}
