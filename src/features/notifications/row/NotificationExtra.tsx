import type { Notification } from '@/contract/notification';
import { asPayload } from '../kinds/asPayload';
import { DigestStats } from './DigestStats';
import { InviteAnswer } from './InviteAnswer';
import { ModerationReply } from './ModerationReply';
import { ThankYou } from './ThankYou';

/** What some kinds have to say or to ask beyond their words. */
export function NotificationExtra({ notification }: { notification: Notification }) {
  const payload = asPayload(notification);
  switch (payload.type) {
    case 'contribution_digest':
      return <DigestStats data={payload.data} />;
    case 'contribution_thank_you':
      return <ThankYou data={payload.data} />;
    case 'play_invite': {
      const { seatId } = payload.data;
      // The list uses its rows again: by the key no invitation finds the answer to another.
      return seatId ? <InviteAnswer key={notification.id} seatId={seatId} invitedAt={notification.createdAt} /> : null;
    }
    case 'report_result':
    case 'appeal_result':
    case 'moderation_notice':
      return <ModerationReply reply={payload.data.reply} />;
    default:
      return null;
  }
}
