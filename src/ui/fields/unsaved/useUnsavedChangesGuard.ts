import { use, useLayoutEffect } from 'react';
import { useHoldScreen } from '@/frame/api/useHoldScreen';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { UnsavedInSheet } from './UnsavedInSheet';
import { useLeaveGuard } from './useLeaveGuard';

/**
 * While something is unsaved, the screen keeps what it shows, and people are asked before it goes away, or the sheet around
 * the form; so they are while a file is being uploaded, which would be lost. A save under way already holds the changes:
 * leaving loses nothing then. Screens opened on top of it don't matter. `onLeave` runs when people go all the same.
 */
export function useUnsavedChangesGuard(isChanged: boolean, isSaving = false, onLeave?: () => void) {
  const tellSheet = use(UnsavedInSheet);
  const isUploading = useIsUploading();
  useHoldScreen(isChanged);
  const isUnsaved = (isChanged && !isSaving) || isUploading;
  useLayoutEffect(() => {
    tellSheet?.(isUnsaved);
    return () => tellSheet?.(false);
  }, [tellSheet, isUnsaved]);
  useLeaveGuard(isUnsaved && !tellSheet, onLeave);
}
