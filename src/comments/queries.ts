import { keepPreviousData, useIsMutating, useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type {
  Comment,
  CommentDeleteInput,
  CommentListInput,
  CommentReply,
  CommentTargetName,
} from '@/contract/comment';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { deleteOnce } from '@/frame/api/writeOnce';
import { nextPage, usePageItems } from '@/ui/lists/usePageItems';
import { confirmAction } from '@/ui/overlay/confirm';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { sendComment } from './sendComment';

const PAGE_SIZE = 10;
const idOf = ({ id }: CommentReply) => id;

export function useComments(input: Required<Pick<CommentListInput, 'targetName' | 'targetId' | 'sortKey' | 'sortOrder'>>) {
  const query = apiHooks.v2.comment.list.useInfiniteQuery(
    { ...input, pageSize: PAGE_SIZE },
    { initialCursor: 1, getNextPageParam: nextPage, placeholderData: keepPreviousData },
  );
  const comments: Comment[] = usePageItems(query.data, idOf);
  return {
    query,
    comments,
    totalCount: query.data?.pages[0]?.totalCount,
    /** Until another order has come, the old one stands in for it: an empty list would have the page jump. */
    isReordering: query.isPlaceholderData,
  };
}

export function useReplies(commentId: string) {
  const query = apiHooks.v2.comment.replies.useInfiniteQuery(
    { commentId, pageSize: PAGE_SIZE },
    { initialCursor: 1, getNextPageParam: nextPage },
  );
  const replies: CommentReply[] = usePageItems(query.data, idOf);
  return { query, replies };
}

/** The answers that lead to a comment, and those to it. */
export function useConversation(commentId: string) {
  return apiHooks.v2.comment.dialog.useQuery({ commentId });
}

/** Writing and deleting under a target. */
export function useCommentMutations(targetName?: CommentTargetName, onDeleted?: (id: string) => void) {
  const { t } = useTranslation('forum');
  const refresh = useRefreshComments(targetName);
  const { client } = apiHooks.useUtils();
  const send = useMutation({
    mutationFn: sendComment,
    // Nobody waits for the lists: the text has to leave the field, and its draft the device, once the service has it.
    onSuccess: () => {
      showSuccess(t('comment_submitted'));
      void refresh();
    },
    onError: showError,
  });
  const remove = useMutation({
    mutationKey: REMOVE_KEY,
    mutationFn: (input: CommentDeleteInput) => deleteOnce(client.v2.comment.remove.mutate(input)),
    onSuccess: (_result, { id }) => {
      showSuccess(t('comment_deleted'));
      onDeleted?.(id);
      return refresh();
    },
    onError: showError,
  });

  function confirmDelete(id: string) {
    const title = `${t('comment_delete_title')}\n${t('comment_delete_desc')}`;
    confirmAction(title, t('comment_delete'), t('cancel'), () => remove.mutate({ id }));
  }

  return { send, confirmDelete };
}

const REMOVE_KEY = ['deleteComment'];

/** Until the lists have been read again without it. */
export function useIsBeingDeleted(id: string) {
  const isOfThis = (input: unknown) => (input as CommentDeleteInput).id === id;
  return useIsMutating({ mutationKey: REMOVE_KEY, predicate: ({ state }) => isOfThis(state.variables) }) > 0;
}

/** What was commented on shows how many comments it has. */
function useRefreshComments(targetName?: CommentTargetName) {
  const refreshAfter = useRefreshAfter();
  return () => refreshAfter(targetName ? `comment${targetName}` : 'comment');
}
