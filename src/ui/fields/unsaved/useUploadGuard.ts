import { useUnsavedChangesGuard } from './useUnsavedChangesGuard';

/** People are asked before a file that is on its way is lost; what they have typed is kept elsewhere. */
export const useUploadGuard = () => useUnsavedChangesGuard(false);
