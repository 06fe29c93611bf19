import { usePreventRemove } from 'expo-router';
import { useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { confirm } from '@/ui/overlay/confirm';
import { showError } from '@/ui/overlay/showError';

/**
 * Asks before the screen goes away with changes. Where they can be kept as a draft, people leave once it is saved. If
 * it can't be, they hear of it and stay; the next time they may leave without.
 */
export function useLeaveGuard(active: boolean, saveDraft?: () => Promise<void>) {
  const { t } = useTranslation('scenario');
  const isReleased = useRef(false);
  const hasFailed = useRef(false);

  async function ask(leave: () => void) {
    const question = { title: t('publish.wizard_leave_title'), cancelLabel: t('publish.wizard_leave_stay') };
    if (!saveDraft || hasFailed.current) {
      const message = t('edit.unsaved_changes_confirm');
      const isLeaving = await confirm({ ...question, message, confirmLabel: t('edit.form.leave'), destructive: true });
      if (isLeaving) leave();
      return;
    }
    const message = t('publish.wizard_leave_description');
    const isLeaving = await confirm({ ...question, message, confirmLabel: t('publish.wizard_leave_confirm') });
    if (!isLeaving) return;
    try {
      await saveDraft();
      leave();
    } catch (error) {
      hasFailed.current = true;
      showError(error);
    }
  }

  usePreventRemove(active, ({ repeat }) => (isReleased.current ? repeat() : void ask(repeat)));
  return useMemo(() => ({ release: () => void (isReleased.current = true) }), []);
}
