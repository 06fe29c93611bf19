import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

/** What the menu changes on the service, with what each change makes stale. */
export function useScenarioWrites(id: string) {
  const openLater = useOpenLater();
  const leaveScreen = useLeaveScreen();
  const { t } = useTranslation('scenario');
  const { v2 } = apiHooks.useUtils();
  const refresh = () => {
    void v2.module.detail.invalidate({ id });
    void v2.log.target.invalidate({ targetName: 'Mod', targetId: id });
    void v2.contribution.modMaintainers.invalidate({ modId: id });
  };
  // What has gone from one list has gone from all.
  const refreshLists = () => {
    void v2.module.list.invalidate();
    void v2.module.hot.invalidate();
    void v2.module.recommend.invalidate();
    void v2.module.related.invalidate();
    // Its reviews go with it, and collections count it no more.
    void v2.rate.list.invalidate();
    void v2.collection.invalidate();
  };
  const then = (doneKey: string, follow?: () => void) => ({
    onSuccess() {
      showSuccess(t(doneKey));
      follow?.();
    },
    onError: showError,
  });

  const { module, block } = apiHooks.v2;
  const blocking = block.block.useMutation(then('web.scenario_block_success', refreshLists));
  const requestMerge = module.requestMerge.useMutation(then('web.scenario_merge_success', refresh));
  const invalidating = module.invalid.useMutation(then('web.scenario_invalid_success', refreshLists));
  const leaving = module.leaveAuthors.useMutation(
    then('web.author_leave_success', () => {
      refresh();
      refreshLists(); // the name stands there too
    }),
  );
  const applying = module.applyEditor.useMutation(
    then('web.scenario_apply_edit_success', () => {
      refresh();
      openLater(`/scenario/${id}/edit`);
    }),
  );
  const deleting = module.delist.useMutation(
    then('web.scenario_delete_success', () => {
      refreshLists();
      leaveScreen();
      // What was read of it must not open once more.
      void v2.module.detail.reset({ id });
    }),
  );

  return {
    block: () => blocking.mutate({ targetName: 'Mod', targetId: id }),
    apply: () => applying.mutate({ id }),
    isApplying: applying.isPending,
    mergeInto: (targetId: string) => requestMerge.mutate({ id, targetId }),
    remove: () => deleting.mutate({ id }),
    invalidate: () => invalidating.mutate({ id }),
    leaveAuthors: () => leaving.mutate({ id }),
  };
}
