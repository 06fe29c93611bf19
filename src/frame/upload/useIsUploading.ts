import { useIsMutating } from '@tanstack/react-query';
import { use } from 'react';
import { UploadScopeContext } from './UploadScope';

/** Whether a file of this screen is on its way. A text that is to hold it had better not be sent before it has arrived. */
export function useIsUploading() {
  const { mutationKey } = use(UploadScopeContext);
  return useIsMutating({ mutationKey }) > 0;
}
