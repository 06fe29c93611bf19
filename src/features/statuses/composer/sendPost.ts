import type { PublishStatus, StatusView } from '@/contract/status';
import { apiClient } from '@/frame/api/apiClient';
import { deleteOnce, unansweredSince, writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';

/**
 * Publishes a post. When the answer to a try before got lost, that post is looked for first. One that is being written
 * anew says mostly the same and is not what is looked for.
 */
export function publishPost(post: PublishStatus, replacedId?: string, triedAt?: number): Promise<{ id: string }> {
  return writeOnce<{ id: string }>(
    keyOf(post),
    () => apiClient.v2.status.publish.mutate(post),
    (since) => findPost(post, since, replacedId),
    triedAt,
  );
}

/** Deletes a post whose answer got lost, if it has arrived: people were told that it hadn't, and changed it since. */
export async function takeBackPost(post: PublishStatus, replacedId?: string) {
  const since = unansweredSince(keyOf(post));
  const arrived = since && (await findPost(post, since, replacedId));
  if (arrived) await deleteOnce(apiClient.v2.status.delete.mutate({ statusId: arrived.id }));
}

const keyOf = (post: PublishStatus) => `post ${JSON.stringify(post)}`;

async function findPost(post: PublishStatus, since: Date, replacedId?: string) {
  const userId = useAuthStore.getState().user?._id ?? '';
  const { data } = await apiClient.v2.user.statuses.query({ userId, filter: 'replies' });
  return data.find((found) => found.id !== replacedId && new Date(found.createdAt) >= since && isSame(found, post));
}

function isSame(found: StatusView, post: PublishStatus) {
  const { content = '', attachments = [], replyId, quoteId, cw, visibility } = post;
  return (
    (found.content ?? '').trim() === content.trim() &&
    found.visibility === visibility &&
    (found.cw ?? '') === (cw ?? '') &&
    found.replyId === (replyId ?? null) &&
    !!found.quote === !!quoteId &&
    found.attachments.map(({ url }) => url).join() === attachments.map(({ url }) => url).join()
  );
}
