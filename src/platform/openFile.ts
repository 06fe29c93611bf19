import { File } from 'expo-file-system';

/** A picked file: how many bytes it has, and a way to put it to an address, which gives the status of the answer. */
export async function openFile(uri: string) {
  const file = new File(uri);
  return {
    size: file.size,
    /** Piece by piece: a film is larger than the memory. */
    put: async (address: string, headers: Record<string, string>, signal: AbortSignal): Promise<number> =>
      (await file.upload(address, { httpMethod: 'PUT', headers, signal })).status,
  };
}
