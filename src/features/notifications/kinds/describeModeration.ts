import type { TFunction } from 'i18next';
import type { NotificationPayload } from './asPayload';
import type { NotificationView } from './NotificationView';
import { placeOf } from './placeOf';

type ModerationPayload = Extract<
  NotificationPayload,
  { type: 'report_result' | 'appeal_result' | 'moderation_notice' }
>;

/** What became public is in the log; whatever still stands can be opened itself. */
export function describeModeration(t: TFunction<'account'>, payload: ModerationPayload): NotificationView {
  const { targetName, targetId, modId, title } = payload.data;
  const stem = stemOf(payload);
  const isScenario = targetName === 'Mod';
  const isLogged = stem === 'report_hidden' || stem === 'appeal_rejected';
  const item = isScenario ? placeOf('Mod', modId || targetId) : placeOf(targetName, targetId);
  const href = isLogged ? '/community/moderation' : item;
  const shownTitle = title || t('notification_moderation_untitled');
  return {
    // For an outcome that is newer than the app the title has to do.
    verb: t(`notification_${stem}_${isScenario ? 'mod' : 'rate'}`, { title: shownTitle, defaultValue: shownTitle }),
    segments: href
      ? [{ text: t(isLogged ? 'notification_moderation_log_link' : 'notification_moderation_open_link'), href }]
      : [],
    href,
  };
}

function stemOf({ type, data }: ModerationPayload) {
  if (type === 'report_result') return `report_${data.outcome}`;
  if (type === 'moderation_notice') return `moderation_notice_${data.action}`;
  return data.accepted ? 'appeal_accepted' : 'appeal_rejected';
}
