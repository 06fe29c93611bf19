import type { CreatePlayInput, PlayCoPlayerInput, PlayDetail, PlaySeat, UpdateSeatInput } from '@/contract/play';
import { plays } from '../queries';

export const isSeatOf = (
  { user, displayName, role }: Pick<PlaySeat, 'user' | 'displayName' | 'role'>,
  coPlayer: PlayCoPlayerInput,
) => role === coPlayer.role && (coPlayer.userId ? user?._id === coPlayer.userId : displayName === coPlayer.displayName);

/**
 * Makes a play that arrived without an answer what its writer has made of it since. Each step leaves alone what is so
 * already: any of them may get lost as well, and the next try begins anew.
 */
export async function bringUpToDate(
  { id, seats: made }: PlayDetail,
  input: CreatePlayInput,
  sent: CreatePlayInput,
): Promise<PlayDetail> {
  const { status, accessLevel, scenarioName, systemName, role, position = null, handoutKey = null } = input;
  const own = made.find(({ isCreator }) => isCreator)!;
  await Promise.all([
    plays.update.mutate({ id, status, accessLevel, scenarioName, systemName }),
    plays.updateSeat.mutate({ seatId: own.id, role, position, handoutKey, ...characterPart(own, input, sent) }),
  ]);

  const missing = [...(input.coPlayers ?? [])];
  for (const seat of made.filter(({ isCreator }) => !isCreator)) {
    const place = missing.findIndex((coPlayer) => isSeatOf(seat, coPlayer));
    if (place < 0) await plays.removeSeat.mutate({ seatId: seat.id });
    else missing.splice(place, 1);
  }
  for (const coPlayer of missing) await plays.addSeat.mutate({ playId: id, ...coPlayer });

  // Who came to a session can't be changed: with more people at the table another one takes its place.
  const { seats, sessions } = await plays.detail.query({ id });
  const { playedAt, datePrecision, durationMinutes } = input;
  const when = { playedAt, datePrecision, durationMinutes };
  const complete = sessions.find(({ attendees }) => attendees.length === seats.length);
  let play = complete
    ? await plays.updateSession.mutate({ sessionId: complete.id, ...when })
    : await plays.addSession.mutate({ playId: id, ...when, attendees: seats.map((seat) => ({ seatId: seat.id })) });
  for (const session of sessions) {
    if (session !== complete) play = await plays.deleteSession.mutate({ sessionId: session.id });
  }
  return play;
}

/** A character that came into being with the play is renamed, any other one stays as it is. */
function characterPart(own: PlaySeat, input: CreatePlayInput, sent: CreatePlayInput): Partial<UpdateSeatInput> {
  if (!input.character) return { characterId: input.characterId ?? null };
  const isNew = !!own.character && own.character.name === sent.character?.name;
  return isNew ? { characterPatch: input.character } : { character: input.character };
}
