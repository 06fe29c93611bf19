import { useRouter } from 'expo-router';
import { openLink } from './openLink';

export function useOpenLink() {
  const router = useRouter();
  return (url: string) => openLink(router, url);
}
