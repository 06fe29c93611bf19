import type { PlayMarks } from './playMarks';
import type { Play, Seat } from './plays';
import type { Rate } from './rates';

/** Whoever led or played a finished play has played its scenario. Spectators have not. */
export function markPlayed(playMarks: PlayMarks, play: Play, seats: readonly Seat[] = play.seats, at?: Date) {
  if (play.status !== 'finished' || !play.modId) return;
  for (const { userId, status, role } of seats) {
    if (userId && status === 'confirmed' && role !== 'ob') {
      playMarks.change(userId, play.modId, { played: true }, at);
    }
  }
}

/** A review says that its writer has played the scenario, a bookmark that they want to. */
export function markReviewed(
  playMarks: PlayMarks,
  { userId, modId, type, view, isAnonymous }: Rate,
  at?: Date,
) {
  if (type === 1) playMarks.change(userId, modId, { want: true }, at);
  // The time of the mark would tell who wrote an anonymous one.
  else if (view !== 2 && !isAnonymous) playMarks.change(userId, modId, { played: true }, at);
}
