import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { AppealSheet } from '@/features/reports/AppealSheet';
import { ReportSheet } from '@/features/reports/ReportSheet';
import { useAuthStore } from '@/frame/session/authStore';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { ConfirmSheet } from '@/ui/overlay/ConfirmSheet';
import { OptionSheet, type SheetOption } from '@/ui/overlay/OptionSheet';
import { useRateActions } from './useRateActions';
import { useShareRate } from './useShareRate';

type FollowUp = 'delete' | 'spoiler' | 'block' | 'report' | 'appeal';

interface RateActionsProps {
  rate: Rate;
  visible: boolean;
  onClose: () => void;
  showShare?: boolean;
  /** Runs after the review was deleted or blocked. */
  onDeleted?: () => void;
}

/** The menu of a review, and the sheets that its rows lead to. */
export function RateActions({ rate, visible, onClose, showShare = false, onDeleted }: RateActionsProps) {
  const { t } = useTranslation('scenario');
  const [followUp, setFollowUp] = useState<FollowUp | null>(null);
  const actions = useRateActions(rate, onDeleted);
  const options = useOptions(rate, showShare, setFollowUp);
  const sheet = (name: FollowUp) => ({ visible: followUp === name, onClose: () => setFollowUp(null) });
  const target = { targetName: 'Rate', targetId: rate._id } as const;
  return (
    <>
      <OptionSheet visible={visible} onClose={onClose} options={options} />
      <ConfirmSheet
        {...sheet('delete')}
        title={t('web.delete_rate_confirm_title')}
        message={t('web.delete_rate_confirm_message')}
        confirmLabel={t('web.delete')}
        onConfirm={actions.remove}
      />
      <ConfirmSheet
        {...sheet('spoiler')}
        title={t('web.report_spoiler_confirm_title')}
        message={t('web.report_spoiler_confirm_message')}
        confirmLabel={t('web.confirm')}
        onConfirm={actions.reportSpoiler}
      />
      <ConfirmSheet
        {...sheet('block')}
        title={t('web.block_rate_confirm_title')}
        message={t('web.block_rate_confirm_message')}
        confirmLabel={t('web.block')}
        onConfirm={actions.block}
      />
      <ReportSheet {...sheet('report')} {...target} />
      <AppealSheet {...sheet('appeal')} {...target} />
    </>
  );
}

function useOptions(rate: Rate, showShare: boolean, open: (followUp: FollowUp) => void): SheetOption[] {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const userId = useAuthStore((state) => state.user?._id);
  const share = useShareRate(rate);
  const asMember = useMemberAction();

  const shareRow = { key: 'share', label: t('web.share'), onPress: share };
  const ownRows = [
    {
      key: 'edit',
      label: t('web.edit'),
      onPress: () => router.push({ pathname: '/rate/create', params: { modId: rate.mod._id } }),
    },
    { key: 'delete', label: t('web.delete'), destructive: true, onPress: () => open('delete') },
    { key: 'appeal', label: t('web.appeal'), onPress: () => open('appeal') },
  ];
  const otherRows = [
    { key: 'report', label: t('web.report'), destructive: true, onPress: asMember(() => open('report')) },
    { key: 'spoiler', label: t('web.report_spoiler'), destructive: true, onPress: asMember(() => open('spoiler')) },
    { key: 'block', label: t('web.block'), destructive: true, onPress: asMember(() => open('block')) },
  ];
  const isOwn = !!userId && rate.user._id === userId;
  return [...(showShare ? [shareRow] : []), ...(isOwn ? ownRows : otherRows)];
}
