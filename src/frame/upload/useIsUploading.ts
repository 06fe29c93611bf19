import { useIsMutating } from '@tanstack/react-query';

/** Marks the uploads among all that is being sent. */
export const UPLOAD_KEY = ['upload'];

/** Whether a file is on its way. A text that is to hold it had better not be sent before it has arrived. */
export const useIsUploading = () => useIsMutating({ mutationKey: UPLOAD_KEY }) > 0;
