import type { CommentCreateInput, CommentReply, CommentReplyInput } from '@/contract/comment';
import { apiClient } from '@/frame/api/apiClient';
import { writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';

const { comment } = apiClient.v2;

/** Comments on something, or answers a comment. */
export function sendComment(input: CommentCreateInput | CommentReplyInput): Promise<CommentReply> {
  return writeOnce<CommentReply>(
    JSON.stringify(input),
    () => ('commentId' in input ? comment.reply.mutate(input) : comment.create.mutate(input)),
    async (since) => {
      const userId = useAuthStore.getState().user?._id;
      return (await readAround(input)).find(
        ({ user, createdAt, content }) =>
          user.id === userId && createdAt >= since && content.trim() === input.content.trim(),
      );
    },
  );
}

/** Where the comment stands if it has arrived. */
async function readAround(input: CommentCreateInput | CommentReplyInput): Promise<CommentReply[]> {
  if ('commentId' in input) return comment.dialog.query({ commentId: input.commentId });
  const { targetName, targetId } = input;
  const newest = await comment.list.query({ targetName, targetId, sortKey: 'createdAt', sortOrder: -1 });
  return newest.data;
}
