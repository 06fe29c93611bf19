import { useTranslation } from 'react-i18next';
import { useImageUpload } from '@/frame/upload/useImageUpload';
import { showError } from '@/ui/overlay/showError';

/** Hands on the address of a picture that people picked, once it is uploaded. */
export function useImagePick() {
  const { t } = useTranslation('scenario');
  const { pickAndUpload, isUploading } = useImageUpload();

  async function pick(options: Parameters<typeof pickAndUpload>[0], onPicked: (url: string) => void) {
    try {
      const uploaded = await pickAndUpload(options);
      if (uploaded) onPicked(uploaded.url);
    } catch {
      showError(t('edit.form.upload_failed'));
    }
  }

  return { pick, isUploading };
}
