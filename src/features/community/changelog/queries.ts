import { useQueryClient } from '@tanstack/react-query';
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { Changelog, ChangelogDraftListOutput } from '@/contract/changelog';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { patchCache } from '@/frame/api/patchCache';
import { deleteOnce, doOnce } from '@/frame/write/onlyOnce';
import { nextPage, usePageItems } from '@/ui/lists/usePageItems';
import { useWrite } from '@/ui/useWrite';

const { changelog } = apiClient.v2;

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

/** Ends on the page of the update, which `open` shows to those who waited for it (`useOpenLater`). */
export function usePublishChangelog(onPublished: (id: string) => void) {
  const { t } = useTranslation('forum');
  const { v2 } = apiHooks.useUtils();
  const queryClient = useQueryClient();
  return useWrite({
    send: ({ id }: { id: string; open: (page: Href) => void }) => publish(id),
    said: t('changelog_published'),
    shows: ['changelog'],
    onWritten(published, { open }) {
      const { id } = published;
      v2.changelog.detail.setData({ id }, published);
      // Back from its page nobody should be asked to publish it again.
      patchCache(queryClient, ['v2', 'changelog', 'drafts'], (data) => {
        const drafts = data as ChangelogDraftListOutput | undefined;
        return drafts && { ...drafts, data: drafts.data.filter((draft) => draft.id !== id) };
      });
      onPublished(id);
      open({ pathname: '/community/changelog/[id]', params: { id } });
    },
  });
}

export function useDeleteDraft() {
  return useWrite({
    send: (id: string) => deleteOnce(changelog.deleteDraft.mutate({ id })),
    shows: ['changelog.drafts'],
    waits: true,
  });
}

/** The official account would tell everybody twice. */
const publish = (id: string): Promise<Changelog> =>
  doOnce(changelog.publish.mutate({ id }), async () => {
    const found = await changelog.detail.query({ id });
    return found.publishedAt ? found : undefined;
  });
