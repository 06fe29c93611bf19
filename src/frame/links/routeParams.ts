import { useLocalSearchParams } from 'expo-router';

/** A parameter of the screen's address. Links come from anywhere: an empty one is none, of several the first counts. */
export function useTextParam(name: string): string | undefined {
  const value = useLocalSearchParams()[name];
  return (Array.isArray(value) ? value[0] : value) || undefined;
}

/** The `[id]` of a screen's path. A path without one leads to no such screen; the service knows no empty id either. */
export const useIdParam = () => useTextParam('id') ?? '';
