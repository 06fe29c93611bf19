import { useMutation } from '@tanstack/react-query';
import type { Author } from '@/contract/mod';
import { apiHooks } from '@/frame/api/apiHooks';
import { useAuthStore } from '@/frame/session/authStore';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';

/** Whether the viewer follows the author, and the way to change it. Only members can be followed, not oneself. */
export function useAuthorFollow(author: Author) {
  const utils = apiHooks.useUtils();
  const asMember = useMemberAction();
  const userId = useAuthStore((state) => state.user?._id);
  const authorId = author.isForeign ? undefined : author._id;
  const canFollow = !!authorId && authorId !== userId;
  const input = { targetUserId: authorId ?? '' };

  const { data } = apiHooks.v2.follow.isFollowing.useQuery(input, { enabled: canFollow && !!userId });
  const isFollowing = !!userId && !!data?.following;
  // A refusal needs no words: the label stays as it was.
  const { mutate, isPending } = useMutation({
    mutationFn: () => utils.client.v2.follow[isFollowing ? 'unfollow' : 'follow'].mutate(input),
    onSuccess() {
      // The author's card says it too, and one's own counts it.
      void utils.v2.user.publicProfile.invalidate();
      return utils.v2.follow.isFollowing.invalidate(input);
    },
  });
  const toggle = asMember(() => {
    hapticLight();
    mutate();
  });

  return { authorId, canFollow, isFollowing, isPending, toggle };
}
