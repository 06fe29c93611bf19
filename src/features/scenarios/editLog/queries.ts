import type { OperationLog } from '@/contract/log';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { useWrite } from '@/ui/useWrite';

/** The latest changes of a scenario's entry. Every opening also looks for what others have changed meanwhile. */
export function useEditLog(scenarioId: string) {
  return apiHooks.v2.log.target.useQuery(
    { targetName: 'Mod', targetId: scenarioId, pageSize: 20 },
    { staleTime: 0 },
  );
}

/** Merges change two entries at once and are nobody's gift; the rest one may thank for. */
export function isThankable({ targetName, operator, action }: OperationLog) {
  return targetName === 'Mod' && operator !== null && (action === 'create' || action === 'update');
}

export function useLogThanks(logIds: string[]) {
  return apiHooks.v2.contribution.logThanks.useQuery({ logIds }, { enabled: logIds.length > 0 });
}

/** The answer takes its place among the thanks that were read with `logIds`, so nothing is asked again. */
export function useThank(logIds: string[]) {
  const { v2 } = apiHooks.useUtils();
  return useWrite({
    send: (logId: string) => apiClient.v2.contribution.thank.mutate({ logId }),
    onWritten: (thanks) =>
      v2.contribution.logThanks.setData({ logIds }, (known = []) => [
        ...known.filter(({ logId }) => logId !== thanks.logId),
        thanks,
      ]),
  });
}
