import { addSessionInput, playDetailSchema, playSessionIdInput, updateSessionInput } from '@/contract/play';
import { chosenCharacter } from '../data/characters';
import type { Db } from '../data/db';
import { newId } from '../data/newId';
import { sortSessions } from '../data/plays';
import type { User } from '../data/users';
import { playView } from '../views/play';
import { given } from './given';
import { checkCharacter, editablePlay } from './playRules';
import { found, refuse } from './refuse';
import { userProcedure } from './trpc';

export const sessionProcedures = {
  addSession: userProcedure
    .input(addSessionInput)
    .output(playDetailSchema)
    .mutation(({ ctx, input }) => {
      const { db, viewer } = ctx;
      const play = editablePlay(db, input.playId, viewer);
      const present = input.attendees.map((attendee) => {
        const seat = found(
          play.seats.find(({ id }) => id === attendee.seatId),
          'This seat does not exist.',
        );
        if (attendee.characterId !== seat.characterId) checkCharacter(db, attendee.characterId, seat.userId);
        return { seat, attendee };
      });
      // New characters get their records only when nothing can be refused any more.
      const attendees = present.map(({ seat, attendee }) => {
        const characterId = chosenCharacter(db, attendee, seat.userId) ?? null;
        return { seatId: seat.id, characterId: characterId === seat.characterId ? null : characterId };
      });
      play.sessions.push({
        id: newId(),
        playedAt: new Date(input.playedAt),
        datePrecision: input.datePrecision,
        durationMinutes: input.durationMinutes ?? null,
        note: input.note ?? null,
        attendees,
      });
      sortSessions(play.sessions);
      return playView(ctx, play);
    }),

  updateSession: userProcedure
    .input(updateSessionInput)
    .output(playDetailSchema)
    .mutation(({ ctx, input }) => {
      const { db, viewer } = ctx;
      const { play, session } = editableSession(db, input.sessionId, viewer);
      const { sessionId: _, playedAt, ...changes } = input;
      Object.assign(session, given({ ...changes, playedAt: playedAt ? new Date(playedAt) : undefined }));
      sortSessions(play.sessions);
      return playView(ctx, play);
    }),

  deleteSession: userProcedure
    .input(playSessionIdInput)
    .output(playDetailSchema)
    .mutation(({ ctx, input }) => {
      const { db, viewer } = ctx;
      const { play, session } = editableSession(db, input.sessionId, viewer);
      if (play.sessions.length === 1) refuse('BAD_REQUEST', 'A play keeps at least one session.');
      play.sessions.splice(play.sessions.indexOf(session), 1);
      return playView(ctx, play);
    }),
};

function editableSession(db: Db, sessionId: string, viewer: User) {
  for (const { id, sessions } of db.plays.values()) {
    const session = sessions.find((candidate) => candidate.id === sessionId);
    if (session) return { play: editablePlay(db, id, viewer), session };
  }
  return refuse('NOT_FOUND', 'This session does not exist.');
}
