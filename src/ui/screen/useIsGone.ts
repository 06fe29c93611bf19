import { isWithheld } from '@/frame/api/apiError';
import { useAuthStore } from '@/frame/session/authStore';

/**
 * Whether there is nothing to see, or not any more: what a page shows may have been deleted since. What a guest isn't told
 * of may be there for whoever was signed out elsewhere, though, and they read on.
 */
export function useIsGone({ data, error }: { data?: unknown; error: unknown }) {
  const hasSessionEnded = useAuthStore((state) => state.hasSessionEnded);
  return !hasSessionEnded && (data === null || isWithheld(error));
}
