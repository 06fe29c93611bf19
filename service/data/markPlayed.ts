import type { PlayMarks } from './playMarks';
import type { Play, Seat } from './plays';

/** Whoever led or played a finished play has played its scenario. Spectators have not. */
export function markPlayed(playMarks: PlayMarks, play: Play, seats: readonly Seat[] = play.seats, at?: Date) {
  if (play.status !== 'finished' || !play.modId) return;
  for (const { userId, status, role } of seats) {
    if (userId && status === 'confirmed' && role !== 'ob') playMarks.change(userId, play.modId, { played: true }, at);
  }
}
