import { File } from 'expo-file-system';

/** The whole content of a picked file. */
export const readFile = (uri: string): Promise<Uint8Array<ArrayBuffer>> => new File(uri).bytes();
