import { requestMagicLink } from '@/frame/session/requestMagicLink';
import { keptPage } from './keptPage';
import { usePageBeneath } from './usePageBeneath';

/** Has a link mailed that leads back to where people were before they went to sign in. */
export function useMagicLink() {
  const pageBeneath = usePageBeneath();
  return (email: string) => requestMagicLink(email, keptPage() ?? pageBeneath());
}
