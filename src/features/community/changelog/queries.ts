import { useQueryClient } from '@tanstack/react-query';
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { Changelog, ChangelogDraftListOutput, ChangelogItemInput } from '@/contract/changelog';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { patchCache } from '@/frame/api/patchCache';
import { isStored } from '@/frame/write/changes';
import { deleteOnce, doOnce } from '@/frame/write/doOnce';
import { idOf, NUMBERED_PAGES, usePageItems } from '@/ui/lists/usePageItems';
import { useWrite } from '@/ui/useWrite';
import { toInput } from './editor/draftItems';

const { changelog } = apiClient.v2;

export const useLatestChangelogs = () => apiHooks.v2.changelog.list.useQuery({ cursor: 1, pageSize: 3 });

export function useChangelogs() {
  const query = apiHooks.v2.changelog.list.useInfiniteQuery({ pageSize: 20 }, NUMBERED_PAGES);
  return { query, changelogs: usePageItems(query.data, idOf) };
}

export const useChangelog = (id: string) => apiHooks.v2.changelog.detail.useQuery({ id });

/** For moderators only. */
export const useChangelogDrafts = () => apiHooks.v2.changelog.drafts.useQuery();

interface Publication {
  id: string;
  /** As whoever publishes it has read it. */
  items: readonly ChangelogItemInput[];
  open: (page: Href) => void;
}

/**
 * Ends on the page of the update, which `open` shows to those who waited for it (`useOpenLater`). What a colleague has written
 * into it meanwhile is shown first, and waits for another press.
 */
export function usePublishChangelog(onPublished: (id: string) => void, onChanged?: (newest: Changelog) => void) {
  const { t } = useTranslation('forum');
  const { v2 } = apiHooks.useUtils();
  const queryClient = useQueryClient();
  return useWrite({
    async send({ id, items }: Publication) {
      const newest = (await changelog.drafts.query()).data.find((draft) => draft.id === id);
      if (newest && !isStored(items.map(toInput), newest.items.map(toInput))) {
        onChanged?.(newest);
        throw new Error(t('changelog_changed_meanwhile'));
      }
      return publish(id);
    },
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
    send: (id: string) => deleteOnce(changelog.deleteDraft.mutate({ id }), () => findDraft(id)),
    shows: ['changelog.drafts'],
    waits: true,
  });
}

/** A colleague may have published it, which is no deletion. */
const findDraft = async (id: string) =>
  (await changelog.drafts.query()).data.find((draft) => draft.id === id) ?? changelog.detail.query({ id });

/** The official account would tell everybody twice. */
const publish = (id: string): Promise<Changelog> =>
  doOnce(changelog.publish.mutate({ id }), async () => {
    const found = await changelog.detail.query({ id });
    return found.publishedAt ? found : undefined;
  });
