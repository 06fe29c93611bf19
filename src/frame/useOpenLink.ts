import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { openLink } from './openLink';

export function useOpenLink() {
  const router = useRouter();
  return useCallback((url: string) => openLink(router, url), [router]);
}
