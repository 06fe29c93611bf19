import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ModFileInput } from '@/contract/mod';
import { MAX_UPLOAD_BYTES } from '@/frame/upload/maxUploadBytes';
import { useUpload } from '@/frame/upload/useUpload';
import { pickDocuments, type PickedDocument } from '@/platform/pickDocuments';
import { showError } from '@/ui/overlay/showError';

export const MAX_MOD_FILES = 10;

/** Lets people pick files and uploads them: all of them, or none. */
export function useModFilesUpload(listed: number, onUploaded: (files: ModFileInput[]) => void) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { fromPicker, upload } = useUpload();
  const [isUploading, setIsUploading] = useState(false);

  const store = async ({ size, ...file }: PickedDocument): Promise<ModFileInput> => {
    const { name, url } = await upload(file);
    return { name, url, size, type: file.mimeType };
  };

  async function pick() {
    const picked = await fromPicker(pickDocuments()).catch(() => null);
    if (!picked) return showError(t('upload_failed'));
    const tooLarge = picked.find(({ size }) => size > MAX_UPLOAD_BYTES);
    if (tooLarge) return showError(t('file_too_large', { name: tooLarge.name }));
    if (listed + picked.length > MAX_MOD_FILES) return showError(t('too_many_files', { max: MAX_MOD_FILES }));
    if (picked.length === 0) return;
    setIsUploading(true);
    await Promise.all(picked.map(store)).then(onUploaded, () => showError(t('upload_failed')));
    setIsUploading(false);
  }

  return { pick, isUploading };
}
