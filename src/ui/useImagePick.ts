import { useImageUpload } from '@/frame/upload/useImageUpload';
import { showError } from './overlay/showError';

/**
 * Hands on the address of a picture that people picked, and its size, once it is uploaded. A `failure` is told in place
 * of the reason.
 */
export function useImagePick(failure?: string) {
  const { pickAndUpload, isUploading } = useImageUpload();

  async function pick(
    onPicked: (url: string, size: { width: number; height: number }) => void,
    options?: Parameters<typeof pickAndUpload>[0],
  ) {
    try {
      const uploaded = await pickAndUpload(options);
      if (uploaded) onPicked(uploaded.url, uploaded);
    } catch (error) {
      showError(failure ?? error);
    }
  }

  return { pick, isUploading };
}
