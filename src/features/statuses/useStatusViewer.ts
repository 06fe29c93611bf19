import { useAuthStore } from '@/frame/session/authStore';

/** Who reads. What people may see depends on it, so posts are asked for once `ready` is true. */
export function useStatusViewer() {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const viewerId = useAuthStore((state) => state.user?._id);
  const ready = useAuthStore((state) => state.isInitialized);
  return { isAuthenticated, viewerId, ready };
}
