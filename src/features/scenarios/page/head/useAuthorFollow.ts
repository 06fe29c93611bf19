import { useRouter } from 'expo-router';
import type { Author } from '@/contract/mod';
import { apiHooks } from '@/frame/apiHooks';
import { useAuthStore } from '@/frame/authStore';
import { hapticLight } from '@/platform/haptics';

/** Whether the viewer follows the author, and the way to change it. Only members can be followed, not oneself. */
export function useAuthorFollow(author: Author) {
  const router = useRouter();
  const utils = apiHooks.useUtils();
  const userId = useAuthStore((state) => state.user?._id);
  const authorId = author.isForeign ? undefined : author._id;
  const canFollow = !!authorId && authorId !== userId;
  const input = { targetUserId: authorId ?? '' };

  const { data } = apiHooks.v2.follow.isFollowing.useQuery(input, { enabled: canFollow && !!userId });
  // A refusal needs no words: the label stays as it was.
  const refresh = { onSuccess: () => utils.v2.follow.isFollowing.invalidate(input) };
  const follow = apiHooks.v2.follow.follow.useMutation(refresh);
  const unfollow = apiHooks.v2.follow.unfollow.useMutation(refresh);
  const isFollowing = !!userId && !!data?.following;
  const isPending = follow.isPending || unfollow.isPending;

  function toggle() {
    if (!userId) return router.push('/(auth)/sign-in');
    if (isPending) return;
    hapticLight();
    (isFollowing ? unfollow : follow).mutate(input);
  }

  return { authorId, canFollow, isFollowing, isPending, toggle };
}
