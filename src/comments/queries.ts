import { keepPreviousData, useIsMutating } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type {
  Comment,
  CommentDeleteInput,
  CommentListInput,
  CommentReply,
  CommentTargetName,
} from '@/contract/comment';
import { apiHooks } from '@/frame/api/apiHooks';
import type { Read } from '@/frame/write/outdate';
import { sendText } from '@/richtext/editor/sentTexts';
import { toWebMarkdown } from '@/richtext/toWebMarkdown';
import { idOf, NUMBERED_PAGES, usePageItems } from '@/ui/lists/usePageItems';
import { confirm } from '@/ui/overlay/confirm';
import { useWrite } from '@/ui/useWrite';
import { deleteComment, sendComment, type NewComment } from './sendComment';

const PAGE_SIZE = 10;

type CommentsInput = Required<Pick<CommentListInput, 'targetName' | 'targetId' | 'sortKey' | 'sortOrder'>>;

export function useComments(input: CommentsInput, enabled = true) {
  const query = apiHooks.v2.comment.list.useInfiniteQuery(
    { ...input, pageSize: PAGE_SIZE },
    { ...NUMBERED_PAGES, placeholderData: keepPreviousData, enabled },
  );
  const comments: Comment[] = usePageItems(query.data, idOf);
  return {
    query,
    comments,
    totalCount: query.data?.pages.at(-1)?.totalCount,
    /** Until another order has come, the old one stands in for it: an empty list would have the page jump. */
    isReordering: query.isPlaceholderData,
  };
}

export function useReplies(commentId: string) {
  const query = apiHooks.v2.comment.replies.useInfiniteQuery({ commentId, pageSize: PAGE_SIZE }, NUMBERED_PAGES);
  const replies: CommentReply[] = usePageItems(query.data, idOf);
  return { query, replies };
}

/** The answers that lead to a comment, and those to it. */
export function useConversation(commentId: string) {
  return apiHooks.v2.comment.dialog.useQuery({ commentId });
}

/** What was commented on shows how many comments it has, also in the list that people may be back at. */
const readsOf = (targetName?: CommentTargetName): Read[] =>
  targetName ? ['comment', COUNTED_IN[targetName]] : ['comment'];

const COUNTED_IN = {
  Mod: 'module.detail',
  Rate: 'rate',
  Topic: 'topic',
  Collection: 'collection',
} as const;

/**
 * Takes the text as it was typed. Nobody waits for the lists: it leaves the field once the service has it, and until then
 * it can't be sent again, also where the same page is open twice.
 */
export function useSendComment(draftKey: string, targetName?: CommentTargetName) {
  const { t } = useTranslation('forum');
  const mutationKey = ['comment', draftKey];
  const { mutateAsync } = useWrite({
    mutationKey,
    send: (typed: NewComment) =>
      sendText(draftKey, typed.content, (tries) =>
        sendComment(tries, { ...typed, content: toWebMarkdown(typed.content) }),
      ),
    said: t('comment_submitted'),
    shows: readsOf(targetName),
  });
  return { mutateAsync, isPending: useIsMutating({ mutationKey }) > 0 };
}

/** Asks before it deletes. */
export function useDeleteComment(targetName?: CommentTargetName, onDeleted?: (id: string) => void) {
  const { t } = useTranslation('forum');
  const { mutate } = useWrite({
    mutationKey: REMOVE_KEY,
    send: ({ id }: CommentDeleteInput) => deleteComment(id),
    said: t('comment_deleted'),
    shows: readsOf(targetName),
    waits: true,
    onWritten: (_answer, { id }) => onDeleted?.(id),
  });
  return async function ask(id: string) {
    const isConfirmed = await confirm({
      title: t('comment_delete_title'),
      message: t('comment_delete_desc'),
      confirmLabel: t('comment_delete'),
      destructive: true,
    });
    if (isConfirmed) mutate({ id });
  };
}

const REMOVE_KEY = ['deleteComment'];

/** Until the lists have been read again without it. */
export function useIsBeingDeleted(id: string) {
  const isOfThis = (input: unknown) => (input as CommentDeleteInput).id === id;
  return useIsMutating({ mutationKey: REMOVE_KEY, predicate: ({ state }) => isOfThis(state.variables) }) > 0;
}
