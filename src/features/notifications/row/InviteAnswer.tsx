import { PlayInviteActions } from '@/features/plays/PlayInviteActions';
import { useIsSeatAnswered } from '@/features/plays/queries';

interface InviteAnswerProps {
  seatId: string;
  invitedAt: Date;
}

export function InviteAnswer({ seatId, invitedAt }: InviteAnswerProps) {
  return <PlayInviteActions seatId={seatId} isAnswered={useIsSeatAnswered(seatId, invitedAt)} />;
}
