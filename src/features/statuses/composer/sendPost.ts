import type { PublishStatus, StatusView } from '@/contract/status';
import { apiClient } from '@/frame/api/apiClient';
import { writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';

/**
 * Publishes a post. When the answer to a try before got lost, that post is looked for first. One that is being written
 * anew says mostly the same and is not what is looked for.
 */
export function publishPost(post: PublishStatus, replacedId?: string, triedAt?: number): Promise<{ id: string }> {
  return writeOnce<{ id: string }>(
    `post ${JSON.stringify(post)}`,
    () => apiClient.v2.status.publish.mutate(post),
    async (since) => {
      const userId = useAuthStore.getState().user?._id ?? '';
      const { data } = await apiClient.v2.user.statuses.query({ userId, filter: 'replies' });
      return data.find(
        (found) => found.id !== replacedId && new Date(found.createdAt) >= since && isSame(found, post),
      );
    },
    triedAt,
  );
}

function isSame(found: StatusView, { content = '', attachments = [], replyId }: PublishStatus) {
  return (
    (found.content ?? '').trim() === content.trim() &&
    found.replyId === (replyId ?? null) &&
    found.attachments.map(({ url }) => url).join() === attachments.map(({ url }) => url).join()
  );
}
