import type { Author } from '@/contract/mod';
import { apiHooks } from '@/frame/api/apiHooks';
import { useAuthStore } from '@/frame/session/authStore';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { useFollow } from '@/ui/people/useFollow';

/** Whether the viewer follows the author, and the way to change it. Only members can be followed, not oneself. */
export function useAuthorFollow(author: Author) {
  const asMember = useMemberAction();
  const userId = useAuthStore((state) => state.user?._id);
  const authorId = author.isForeign ? undefined : author._id;
  const canFollow = !!authorId && authorId !== userId;

  const { data } = apiHooks.v2.follow.isFollowing.useQuery(
    { targetUserId: authorId ?? '' },
    { enabled: canFollow && !!userId },
  );
  const isFollowed = !!userId && !!data?.following;
  // A refusal needs no words: the label goes back to what it was.
  const { isFollowing, isPending, toggle } = useFollow({ _id: authorId ?? '', isFollowed }, () => undefined);

  const press = asMember(() => {
    hapticLight();
    toggle();
  });
  return { authorId, canFollow, isFollowing, isPending, toggle: press };
}
