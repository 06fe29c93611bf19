import type { ParseKeys } from 'i18next';
import { useTranslation } from 'react-i18next';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { deleteOnce } from '@/frame/write/doOnce';
import { useWrite } from '@/ui/useWrite';
import { useApplyToEdit } from '../../queries';

/** What the menu changes on the service, and what follows. */
export function useScenarioWrites(id: string) {
  const openLater = useOpenLater();
  const leaveScreen = useLeaveScreen();
  const { v2 } = apiHooks.useUtils();
  const { module, block } = apiClient.v2;
  const blocking = useScenarioWrite('web.scenario_block_success', () =>
    block.block.mutate({ targetName: 'Mod', targetId: id }),
  );
  const requestMerge = useScenarioWrite('web.scenario_merge_success', (targetId: string) =>
    module.requestMerge.mutate({ id, targetId }),
  );
  const invalidating = useScenarioWrite('web.scenario_invalid_success', () => module.invalid.mutate({ id }));
  const leaving = useScenarioWrite('web.author_leave_success', () => module.leaveAuthors.mutate({ id }));
  const deleting = useScenarioWrite(
    'web.scenario_delete_success',
    () => deleteOnce(module.delist.mutate({ id }), () => module.detail.query({ id })),
    () => {
      leaveScreen();
      // What was read of it must not open once more.
      void v2.module.detail.reset({ id });
    },
  );
  const applying = useApplyToEdit();

  const apply = () => {
    const open = openLater();
    applying.mutate(id, { onSuccess: () => open({ pathname: '/scenario/[id]/edit', params: { id } }) });
  };

  return {
    block: () => blocking.mutate(),
    apply,
    isApplying: applying.isPending,
    mergeInto: requestMerge.mutate,
    remove: () => deleting.mutate(),
    invalidate: () => invalidating.mutate(),
    leaveAuthors: () => leaving.mutate(),
  };
}

function useScenarioWrite<Input = void>(
  doneKey: ParseKeys<'scenario'>,
  send: (input: Input) => Promise<unknown>,
  onWritten?: () => void,
) {
  const { t } = useTranslation('scenario');
  return useWrite({ send, said: t(doneKey), shows: ['module', 'gameSystem'], onWritten });
}
