import { getDocumentAsync, type DocumentPickerOptions } from 'expo-document-picker';
import type { PickedFile } from './PickedFile';

export interface PickedDocument extends PickedFile {
  /** In bytes; 0 when nobody can tell. */
  size: number;
}

/**
 * Any files of the device, copied to where the app can read them; none when people turn back. Where only some types are
 * wanted, a file without one counts as the first of them.
 */
export async function pickDocuments(
  options: Pick<DocumentPickerOptions, 'type' | 'multiple'> = {},
): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ multiple: true, copyToCacheDirectory: true, ...options }).catch(
    turnBackSecond,
  );
  const [usual = 'application/octet-stream'] = [options.type ?? []].flat();
  return (assets ?? []).map(({ uri, name, size, file, mimeType }) => ({
    uri,
    name,
    size: size ?? file?.size ?? 0,
    mimeType: mimeType || usual,
  }));
}

/** Of two quick presses the first one has opened the picker already, and answers. */
function turnBackSecond(error: Error & { code?: string }) {
  if (error.code !== 'ERR_PICKING_IN_PROGRESS') throw error;
  return { assets: null };
}
