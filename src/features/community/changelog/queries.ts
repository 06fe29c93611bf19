import { useMutation } from '@tanstack/react-query';
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { Changelog, SaveChangelogDraftInput } from '@/contract/changelog';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { deleteOnce, writeOnce } from '@/frame/api/writeOnce';
import { nextPage, usePageItems } from '@/ui/lists/usePageItems';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

const idOf = ({ id }: Changelog) => id;

export const useLatestChangelogs = () => apiHooks.v2.changelog.list.useQuery({ cursor: 1, pageSize: 3 });

export function useChangelogs() {
  const query = apiHooks.v2.changelog.list.useInfiniteQuery(
    { pageSize: 20 },
    { initialCursor: 1, getNextPageParam: nextPage },
  );
  return { query, changelogs: usePageItems(query.data, idOf) };
}

export const useChangelog = (id: string) => apiHooks.v2.changelog.detail.useQuery({ id });

/** For moderators only. */
export const useChangelogDrafts = () => apiHooks.v2.changelog.drafts.useQuery();

/** Ends when the drafts on screen show it. */
export function useSaveDraft() {
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: saveDraft,
    onSuccess: () => refreshAfter('saveChangelogDraft'),
    onError: showError,
  });
}

/** Ends on the page of the update, which `open` shows to those who waited for it (`useOpenLater`). */
export function usePublishChangelog(onPublished: (id: string) => void) {
  const { t } = useTranslation('forum');
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: ({ id }: { id: string; open: (page: Href) => void }) => publish(id),
    onSuccess: ({ id }, { open }) => {
      showSuccess(t('changelog_published'));
      void refreshAfter('publishChangelog');
      onPublished(id);
      open({ pathname: '/community/changelog/[id]', params: { id } });
    },
    onError: showError,
  });
}

export function useDeleteDraft() {
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: (id: string) => deleteOnce(apiClient.v2.changelog.deleteDraft.mutate({ id })),
    onSuccess: () => refreshAfter('saveChangelogDraft'),
    onError: showError,
  });
}

function saveDraft(input: SaveChangelogDraftInput): Promise<Changelog> {
  const save = () => apiClient.v2.changelog.saveDraft.mutate(input);
  if (input.id) return save();
  const numbers = (items: readonly { prNumber: number }[]) => items.map(({ prNumber }) => prNumber).join();
  return writeOnce(JSON.stringify(input), save, async (since) => {
    const drafts = await apiClient.v2.changelog.drafts.query();
    return drafts.data.find((draft) => draft.createdAt >= since && numbers(draft.items) === numbers(input.items));
  });
}

/** The official account would tell everybody twice. */
const publish = (id: string): Promise<Changelog> =>
  writeOnce(
    `publish ${id}`,
    () => apiClient.v2.changelog.publish.mutate({ id }),
    async () => {
      const changelog = await apiClient.v2.changelog.detail.query({ id });
      return changelog.publishedAt ? changelog : undefined;
    },
  );
