import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { AppealQueueItem, ReportQueueItem, ResolveAppealInput, ResolveReportsInput } from '@/contract/report';
import { apiClient } from '@/frame/api/apiClient';
import { failureKind } from '@/frame/api/apiError';
import { apiHooks } from '@/frame/api/apiHooks';
import { patchCache } from '@/frame/api/patchCache';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { removeSentText } from '@/richtext/editor/sentTexts';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

const { report } = apiClient.v2;

export const useReportQueue = () => apiHooks.v2.report.reportQueue.useQuery();
export const useAppealQueue = () => apiHooks.v2.report.appealQueue.useQuery();

/** A case begins with its first report: what is reported anew after a decision is another one. */
export const reportKey = ({ targetName, targetId, reports }: ReportQueueItem) =>
  [targetName, targetId, Math.min(...reports.map(({ createdAt }) => createdAt.getTime()))].join('-');
export const appealKey = ({ id }: Pick<AppealQueueItem, 'id'>) => id;

/** Closes all reports on one thing. What is reported about it later waits anew. */
export function useResolveReports(item: ReportQueueItem) {
  const key = reportKey(item);
  return useDecision<ReportQueueItem, ResolveReportsInput>({
    key,
    queue: 'reportQueue',
    decide: report.resolveReports.mutate,
    read: report.reportQueue.query,
    isSame: (other) =>
      reportKey(other) === key && other.reports.some(({ createdAt }) => createdAt <= item.latestAt),
  });
}

export function useResolveAppeal({ id }: AppealQueueItem) {
  return useDecision<AppealQueueItem, ResolveAppealInput>({
    key: id,
    queue: 'appealQueue',
    decide: report.resolveAppeal.mutate,
    read: report.appealQueue.query,
    isSame: (other) => other.id === id,
  });
}

/** The reply that is being written to an item of either queue. */
export const replyDraftKey = (key: string) => `moderation_${key}`;

interface DecisionOptions<Item, Input> {
  key: string;
  queue: 'reportQueue' | 'appealQueue';
  decide: (input: Input) => Promise<{ ok: boolean }>;
  read: () => Promise<Item[]>;
  /** Finds in the queue what is being decided. */
  isSame: (item: Item) => boolean;
}

/**
 * A decision tells people and stands in the public log, so nothing is decided twice: not by two taps, not from a row
 * that was drawn anew, and not after an answer that got lost. It is under way until the queues show it.
 */
function useDecision<Item, Input extends { reply?: string }>({
  key,
  queue,
  decide,
  read,
  isSame,
}: DecisionOptions<Item, Input>) {
  const { t } = useTranslation('forum');
  const queryClient = useQueryClient();
  const refreshAfter = useRefreshAfter();
  const mutationKey = ['decide', key];
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: (input: Input) =>
      writeOnce(
        JSON.stringify([key, input]),
        () => decide(input),
        async () => ((await read()).some(isSame) ? undefined : { ok: true }),
      ),
    onSuccess: async (_result, { reply = '' }) => {
      showSuccess(t('moderation_done'));
      void removeSentText(replyDraftKey(key), reply);
      await refreshAfter('moderate');
      // On a poor line the queue may have failed to come.
      patchCache(queryClient, ['v2', 'report', queue], (items) =>
        (items as Item[] | undefined)?.filter((item) => !isSame(item)),
      );
    },
    onError: (error) => {
      showError(error);
      // Somebody else was faster.
      return failureKind(error) === 'notFound' ? refreshAfter('moderate') : undefined;
    },
  });
  return {
    decide: (input: Input) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(input);
    },
    isPending: useIsMutating({ mutationKey }) > 0,
  };
}
