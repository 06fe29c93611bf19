import { Image } from 'expo-image';

const COMPONENTS: [number, number] = [6, 6];

/** A picture's colours in a short text. */
export const blurhashOf = (url: string): Promise<string | null> => Image.generateBlurhashAsync(url, COMPONENTS);
