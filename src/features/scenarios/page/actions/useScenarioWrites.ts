import type { ParseKeys } from 'i18next';
import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter, type Deed } from '@/frame/api/staleAfter';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useApplyToEdit } from '../../queries';

/** What the menu changes on the service, and what follows. */
export function useScenarioWrites(id: string) {
  const openLater = useOpenLater();
  const leaveScreen = useLeaveScreen();
  const { t } = useTranslation('scenario');
  const { v2 } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const then = (doneKey: ParseKeys<'scenario'>, deed: Deed, follow?: () => void) => ({
    onSuccess() {
      showSuccess(t(doneKey));
      void refreshAfter(deed);
      follow?.();
    },
    onError: showError,
  });

  const { module, block } = apiHooks.v2;
  const blocking = block.block.useMutation(then('web.scenario_block_success', 'removeScenario'));
  const requestMerge = module.requestMerge.useMutation(then('web.scenario_merge_success', 'changeScenario'));
  const invalidating = module.invalid.useMutation(then('web.scenario_invalid_success', 'removeScenario'));
  const leaving = module.leaveAuthors.useMutation(
    then('web.author_leave_success', 'leaveScenario'),
  );
  const applying = useApplyToEdit();
  const deleting = module.delist.useMutation(
    then('web.scenario_delete_success', 'removeScenario', () => {
      leaveScreen();
      // What was read of it must not open once more.
      void v2.module.detail.reset({ id });
    }),
  );

  const apply = () => {
    const open = openLater();
    applying.mutate({ id }, { onSuccess: () => open({ pathname: '/scenario/[id]/edit', params: { id } }) });
  };

  return {
    block: () => blocking.mutate({ targetName: 'Mod', targetId: id }),
    apply,
    isApplying: applying.isPending,
    mergeInto: (targetId: string) => requestMerge.mutate({ id, targetId }),
    remove: () => deleting.mutate({ id }),
    invalidate: () => invalidating.mutate({ id }),
    leaveAuthors: () => leaving.mutate({ id }),
  };
}
