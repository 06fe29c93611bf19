import type { TFunction } from 'i18next';
import type { NotificationSender } from '@/contract/notification';
import { profilePath } from '@/features/statuses/statusPaths';
import { aboutStatus } from './aboutStatus';
import type { NotificationPayload, PayloadData } from './asPayload';
import { describeModeration } from './describeModeration';
import { describeComment, describeLike, describeMention, describeReply } from './describeTalk';
import type { NotificationView } from './NotificationView';
import { placeOf } from './placeOf';
import { chipTo } from './segments';

type Translate = TFunction<'account'>;

/** What the row of a notification says, and where it leads. */
export function describeNotification(
  t: Translate,
  payload: NotificationPayload,
  language: string,
  sender: NotificationSender | null,
): NotificationView {
  const view = describe(t, payload, language, sender);
  return sender ? view : { ...view, verb: view.verb.replace(TIE_TO_NAME, '') };
}

/** Japanese and Korean verbs begin with what ties them to a name. Of a deleted sender there is none. */
const TIE_TO_NAME = /^(が|님이 |님 )/;

function describe(
  t: Translate,
  payload: NotificationPayload,
  language: string,
  sender: NotificationSender | null,
): NotificationView {
  switch (payload.type) {
    case 'like':
      return describeLike(t, payload.data);
    case 'comment':
      return describeComment(t, payload.data);
    case 'reply':
      return describeReply(t, payload.data);
    case 'mention':
      return describeMention(t, payload.data);
    case 'follow':
      return { verb: t('notification_type_follow'), segments: [], href: sender ? profilePath(sender) : undefined };
    case 'boost':
      return aboutStatus(t('notification_status_boost'), payload.data.statusId);
    case 'quote':
      return aboutStatus(t('notification_status_quote'), payload.data.statusId, payload.data.quoteUri);
    case 'contribution_thanks':
      return aboutScenario(thanksText(t, payload.data), payload.data.mod);
    case 'contribution_digest':
      return {
        verb: t('notification_digest_title', { month: payload.data.month ?? '' }),
        segments: [],
        href: '/contribution',
      };
    case 'contribution_thank_you':
      return { verb: t('notification_thank_you_title'), segments: [], href: '/community' };
    case 'changelog':
      return describeChangelog(t, payload.data, language);
    case 'play_invite':
      return describeInvite(t, payload.data);
    case 'mod_author':
      return aboutScenario(
        t('notification_type_mod_author', { role: roleText(t, payload.data.role) }),
        payload.data.mod,
      );
    case 'report_result':
    case 'appeal_result':
    case 'moderation_notice':
      return describeModeration(t, payload);
    default:
      return { verb: '', segments: [] };
  }
}

function aboutScenario(verb: string, mod: PayloadData<'mod_author'>['mod']): NotificationView {
  const href = placeOf('Mod', mod?._id);
  return { verb, segments: [], chip: chipTo(mod?.title, href), href };
}

function thanksText(t: Translate, { count, mod }: PayloadData<'contribution_thanks'>) {
  const title = mod?.title || t('notification_moderation_untitled');
  const others = (count ?? 1) - 1;
  return others > 0
    ? t('notification_thanks_others_text', { count: others, title })
    : t('notification_thanks_text', { title });
}

function describeChangelog(t: Translate, { changelogId, text }: PayloadData<'changelog'>, language: string) {
  const href = placeOf('Changelog', changelogId);
  const shipped = text?.[language.slice(0, 2)] || text?.en || '';
  return { verb: t('notification_type_changelog'), segments: [{ text: shipped, href }], href };
}

function describeInvite(t: Translate, { play, mod, role }: PayloadData<'play_invite'>): NotificationView {
  const href = placeOf('Play', play?._id);
  return {
    verb: t('play_notification_verb', { role: role?.toUpperCase() ?? '' }),
    segments: [],
    chip: chipTo(mod?.title || play?.title, href),
    href,
  };
}

const ROLES = ['author', 'translator', 'illustrator', 'editor', 'publisher'] as const;

/** Built-in roles have words in every language; others are as somebody typed them. */
function roleText(t: Translate, role?: string | null) {
  const known = ROLES.find((name) => role === `$${name}`);
  return known ? t(`author_role.${known}`) : (role ?? '');
}
