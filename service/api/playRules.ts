import type { Db } from '../data/db';
import { notify } from '../data/notifications';
import { canEditPlay, canSeePlay, type Play, type Seat } from '../data/plays';
import type { User } from '../data/users';
import { allow, found, refuse } from './refuse';

export function editablePlay(db: Db, id: string, viewer: User): Play {
  const play = found(db.plays.get(id), 'This play does not exist.');
  if (!canSeePlay(play, viewer)) refuse('NOT_FOUND', 'This play does not exist.');
  allow(canEditPlay(play, viewer), 'You may not edit this play.');
  return play;
}

export function playWithSeat(db: Db, seatId: string): { play: Play; seat: Seat } {
  for (const play of db.plays.values()) {
    const seat = play.seats.find(({ id }) => id === seatId);
    if (seat) return { play, seat };
  }
  return refuse('NOT_FOUND', 'This seat does not exist.');
}

/** Nobody plays another member's character. */
export function checkCharacter(db: Db, characterId: string | null | undefined, ownerId: string | null) {
  if (!characterId) return;
  const character = found(db.characters.get(characterId), 'This character does not exist.');
  allow(
    character.ownerId === null || character.ownerId === ownerId,
    'This character belongs to somebody else.',
  );
}

/** Asks the member on a new seat whether they were there. */
export function invitePlayer(db: Db, play: Play, seat: Seat) {
  if (!seat.userId || seat.status !== 'pending') return;
  const mod = db.mods.get(play.modId ?? '');
  const title = play.title || mod?.title || play.scenarioName || '';
  const data = {
    play: { _id: play.id, title },
    role: seat.role,
    seatId: seat.id,
    ...(mod && { mod: { title: mod.title } }),
  };
  notify(db.notifications, seat.userId, 'play_invite', data, seat.invitedBy);
}
