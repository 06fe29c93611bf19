import { useState } from 'react';
import { toast } from 'sonner-native';
import { useUpload } from '@/frame/upload/useUpload';
import i18n from '@/i18n/i18n';
import { pickImage } from '@/platform/pickImage';
import { imageBlock } from './blockEdits';
import { EDITOR_NAMESPACE } from './editorTexts';
import type { EditorInput } from './useEditorInput';

export type ImageInsert = ReturnType<typeof useImageInsert>;

/** Lets people pick a picture and puts it where the caret is. The field is to be read-only while it uploads. */
export function useImageInsert({ applyLate }: Pick<EditorInput, 'applyLate'>) {
  const { fromPicker, upload } = useUpload();
  const [isUploading, setIsUploading] = useState(false);

  async function insert() {
    const picked = await fromPicker(pickImage()).catch(() => null);
    if (!picked) return;
    setIsUploading(true);
    try {
      const { name, url } = await upload(picked);
      applyLate(imageBlock(name, url));
    } catch {
      toast.error(i18n.t(`${EDITOR_NAMESPACE}:upload_failed`));
    }
    setIsUploading(false);
  }

  return { insert, isUploading };
}
