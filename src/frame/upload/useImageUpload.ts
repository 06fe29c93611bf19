import { pickImage } from '@/platform/pickImage';
import { useUpload } from './useUpload';

/** Lets people pick a picture and uploads it. Gives null when they turn back, else also the size of what was picked. */
export function useImageUpload() {
  const uploading = useUpload();

  async function pickAndUpload(options?: Parameters<typeof pickImage>[0]) {
    const picked = await uploading.fromPicker(pickImage(options));
    return picked && { ...(await uploading.upload(picked)), width: picked.width, height: picked.height };
  }

  return { ...uploading, pickAndUpload };
}
