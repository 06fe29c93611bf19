import type { CommentCreateInput, CommentReply, CommentReplyInput } from '@/contract/comment';
import { apiClient } from '@/frame/api/apiClient';
import { useAuthStore } from '@/frame/session/authStore';
import { isEqual } from '@/frame/write/changes';
import { makeOnce, type Tries } from '@/frame/write/makeOnce';
import { deleteOnce } from '@/frame/write/onlyOnce';

const { comment } = apiClient.v2;

export type NewComment = CommentCreateInput | CommentReplyInput;

/** Comments on something, or answers a comment. */
export function sendComment(tries: Tries, input: NewComment): Promise<CommentReply> {
  return makeOnce<NewComment, CommentReply>(tries, input, {
    create,
    async find(sent, since) {
      const userId = useAuthStore.getState().user?._id;
      return (await readAround(sent)).find(
        ({ user, createdAt, content }) =>
          user.id === userId && createdAt >= since && content.trim() === sent.content.trim(),
      );
    },
    async update(made, changed, sent) {
      if (isEqual(sent, changed)) return made;
      // Comments can't be changed.
      await deleteOnce(comment.remove.mutate({ id: made.id }));
      return create(changed);
    },
    wordsOf: ({ content }) => content,
  });
}

const create = (input: NewComment): Promise<CommentReply> =>
  'commentId' in input ? comment.reply.mutate(input) : comment.create.mutate(input);

/** Where the comment stands if it has arrived. */
async function readAround(sent: NewComment): Promise<CommentReply[]> {
  if ('commentId' in sent) return comment.dialog.query({ commentId: sent.commentId });
  const { targetName, targetId } = sent;
  const newest = await comment.list.query({ targetName, targetId, pageSize: 100 });
  return newest.data;
}
