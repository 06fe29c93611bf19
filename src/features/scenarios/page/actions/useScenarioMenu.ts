import { useRouter } from 'expo-router';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { showAddToCollection } from '@/catalogue/showAddToCollection';
import type { ModDetail } from '@/contract/mod';
import { useAuthStore } from '@/frame/session/authStore';
import { useMemberAction } from '@/frame/session/useMemberAction';
import type { ConfirmSheet } from '@/ui/overlay/ConfirmSheet';
import type { SheetOption } from '@/ui/overlay/OptionSheet';
import { showReportSheet } from '@/ui/showReportSheet';
import { useShareScenario } from '../useShareScenario';
import { scenarioRights } from './scenarioRights';
import type { useScenarioWrites } from './useScenarioWrites';

/** What is asked before something is done that another press can't take back. */
export type MenuQuestion = Omit<ComponentProps<typeof ConfirmSheet>, 'visible' | 'onClose'>;

interface ScenarioMenu {
  scenario: ModDetail;
  writes: ReturnType<typeof useScenarioWrites>;
  ask: (question: MenuQuestion) => void;
  /** Lets the viewer choose into which scenario this one goes. */
  pickTarget: () => void;
}

/** The rows that this viewer gets for this scenario. */
export function useScenarioMenu({ scenario, writes, ask, pickTarget }: ScenarioMenu): SheetOption[] {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const viewer = useAuthStore((state) => state.user);
  const share = useShareScenario(scenario);
  const asMember = useMemberAction();
  const { _id, canEdit, merge, rateCount } = scenario;
  const rights = scenarioRights(scenario, viewer);
  const isMerged = !!merge?.isMerged;

  return [
    { key: 'share', label: t('web.share'), disabled: isMerged, onPress: share },
    {
      key: 'collect',
      label: t('web.collect'),
      disabled: isMerged,
      onPress: asMember(() => showAddToCollection('Mod', _id)),
    },
    ...row(canEdit, {
      key: 'edit',
      label: t('web.scenario_edit'),
      onPress: () => router.push({ pathname: '/scenario/[id]/edit', params: { id: _id } }),
    }),
    ...row(rights.canDelete, {
      key: 'delete',
      label: t('web.scenario_delete'),
      hint: rights.isKept ? t('web.scenario_delete_blocked', { count: rateCount }) : undefined,
      destructive: true,
      disabled: rights.isKept,
      onPress: () =>
        ask({
          title: t('web.scenario_delete_confirm_title'),
          message: t('web.scenario_delete_confirm_message'),
          confirmLabel: t('web.delete'),
          onConfirm: writes.remove,
        }),
    }),
    ...row(rights.canApply, {
      key: 'apply',
      label: t('web.scenario_apply_edit'),
      disabled: isMerged || writes.isApplying,
      onPress: asMember(writes.apply),
    }),
    ...row(rights.canMerge, { key: 'merge', label: t('web.scenario_merge'), onPress: pickTarget }),
    ...row(rights.canLeave, {
      key: 'leave',
      label: t('web.author_leave'),
      onPress: () =>
        ask({
          title: t('web.author_leave_confirm'),
          confirmLabel: t('web.author_leave'),
          onConfirm: writes.leaveAuthors,
        }),
    }),
    {
      key: 'block',
      label: t('web.scenario_block'),
      destructive: true,
      disabled: isMerged,
      onPress: asMember(() =>
        ask({
          title: t('web.scenario_block_confirm_title'),
          message: t('web.scenario_block_confirm_message'),
          confirmLabel: t('web.scenario_block'),
          onConfirm: writes.block,
        }),
      ),
    },
    {
      key: 'report',
      label: t('web.scenario_report'),
      destructive: true,
      disabled: isMerged,
      onPress: asMember(() => showReportSheet('Mod', _id)),
    },
    ...row(rights.canInvalidate, {
      key: 'invalid',
      label: t('web.scenario_invalid'),
      destructive: true,
      onPress: () =>
        ask({
          title: t('web.scenario_invalid_confirm_title'),
          confirmLabel: t('web.scenario_invalid_confirm'),
          onConfirm: writes.invalidate,
        }),
    }),
  ];
}

const row = (isOffered: boolean, option: SheetOption) => (isOffered ? [option] : []);
