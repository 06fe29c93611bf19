import { usePreventRemove } from 'expo-router';
import { use, useLayoutEffect } from 'react';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { UnsavedInSheet } from './UnsavedInSheet';
import { useLeaveQuestion } from './useLeaveQuestion';

/**
 * While active, asks before this screen goes away, or the sheet around the form; so it does while a file is being uploaded,
 * which would be lost. Screens opened on top of it don't matter.
 */
export function useUnsavedChangesGuard(active: boolean) {
  const ask = useLeaveQuestion();
  const tellSheet = use(UnsavedInSheet);
  const isUploading = useIsUploading();
  const isUnsaved = active || isUploading;
  useLayoutEffect(() => {
    tellSheet?.(isUnsaved);
    return () => tellSheet?.(false);
  }, [tellSheet, isUnsaved]);
  usePreventRemove(isUnsaved && !tellSheet, ({ repeat }) => ask(repeat));
}
