import type { PlayDetail } from '@/contract/play';
import { DeletePlay } from './DeletePlay';
import { EditorsCard } from './EditorsCard';
import { InvitesCard } from './InvitesCard';
import { PlayStateCard } from './PlayStateCard';
import { ReviewPrompt } from './ReviewPrompt';

/** What looks after a play, below the record itself. */
export function PlaySide({ play }: { play: PlayDetail }) {
  const { canEdit, isCreator, seatId } = play.viewer;
  return (
    <>
      {play.mod && seatId && <ReviewPrompt modId={play.mod._id} />}
      {canEdit && <InvitesCard play={play} />}
      {(canEdit || isCreator) && <PlayStateCard play={play} />}
      <EditorsCard play={play} />
      {isCreator && <DeletePlay playId={play.id} />}
    </>
  );
}
