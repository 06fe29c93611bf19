import type { ParseKeys } from 'i18next';
import type { LucideIcon } from 'lucide-react-native';
import AtSign from 'lucide-react-native/icons/at-sign';
import CalendarRange from 'lucide-react-native/icons/calendar-range';
import Dices from 'lucide-react-native/icons/dices';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Heart from 'lucide-react-native/icons/heart';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import PenLine from 'lucide-react-native/icons/pen-line';
import Quote from 'lucide-react-native/icons/quote';
import Repeat2 from 'lucide-react-native/icons/repeat-2';
import Reply from 'lucide-react-native/icons/reply';
import Scale from 'lucide-react-native/icons/scale';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Sparkles from 'lucide-react-native/icons/sparkles';
import UserPlus from 'lucide-react-native/icons/user-plus';
import type { NotificationType } from '@/contract/notification';

export interface KindMeta {
  labelKey: ParseKeys<'account'>;
  /** The same in light and dark. */
  color: string;
  icon: LucideIcon;
}

export const NOTIFICATION_KIND_META: Record<NotificationType, KindMeta> = {
  reply: { labelKey: 'notification_kind_reply', color: '#7b7ff0', icon: Reply },
  comment: { labelKey: 'notification_kind_comment', color: '#7b7ff0', icon: MessageCircle },
  like: { labelKey: 'notification_kind_like', color: '#f472b6', icon: Heart },
  follow: { labelKey: 'notification_kind_follow', color: '#34d399', icon: UserPlus },
  mention: { labelKey: 'notification_mention', color: '#7b7ff0', icon: AtSign },
  mod_author: { labelKey: 'notification_kind_mod_author', color: '#e0a040', icon: PenLine },
  boost: { labelKey: 'notification_kind_boost', color: '#2fb889', icon: Repeat2 },
  quote: { labelKey: 'notification_kind_quote', color: '#7b7ff0', icon: Quote },
  contribution_thanks: { labelKey: 'notification_kind_contribution_thanks', color: '#e8707a', icon: HandHeart },
  contribution_digest: { labelKey: 'notification_kind_contribution_digest', color: '#6f9be0', icon: CalendarRange },
  contribution_thank_you: {
    labelKey: 'notification_kind_contribution_thank_you',
    color: '#e8707a',
    icon: HeartHandshake,
  },
  changelog: { labelKey: 'notification_kind_changelog', color: '#e0a040', icon: Sparkles },
  report_result: { labelKey: 'notification_kind_report_result', color: '#3bb39a', icon: ShieldCheck },
  appeal_result: { labelKey: 'notification_kind_appeal_result', color: '#9a7fe0', icon: Scale },
  moderation_notice: { labelKey: 'notification_kind_moderation_notice', color: '#e09a40', icon: ShieldAlert },
  play_invite: { labelKey: 'play_notification_kind', color: '#d98a50', icon: Dices },
};

/** A kind that is newer than the app looks like a comment. */
export function kindMeta(type: string): KindMeta {
  return Object.hasOwn(NOTIFICATION_KIND_META, type)
    ? NOTIFICATION_KIND_META[type as NotificationType]
    : NOTIFICATION_KIND_META.comment;
}
