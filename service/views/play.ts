import type {
  CharacterDetail,
  CharacterRef,
  PlayCard,
  PlayDetail,
  PlayModRef,
  PlaySeat,
  PlayUser,
} from '@/contract/play';
import type { Db } from '../data/db';
import {
  canEditPlay,
  canSeePlay,
  hasAttended,
  isAtTable,
  liveInvite,
  seatOf,
  type Character,
  type Play,
  type Seat,
} from '../data/plays';
import { localTexts, type Reader } from './mod';
import { nickNameOf } from './user';

export function playView(reader: Reader, play: Play): PlayDetail {
  const { db, viewer } = reader;
  return {
    ...play,
    createdAt: play.createdAt.toISOString(),
    mod: playModView(reader, play),
    seats: play.seats.map((seat) => seatView(db, play, seat)),
    sessions: play.sessions.map((session, index) => ({
      ...session,
      seq: index + 1,
      playedAt: timeText(session.playedAt),
      attendees: session.attendees.map(({ seatId, characterId }) => ({
        seatId,
        character: characterView(db, characterId),
      })),
    })),
    viewer: {
      canEdit: canEditPlay(play, viewer),
      isCreator: play.creatorId === viewer?._id,
      seatId: seatOf(play, viewer?._id)?.id ?? null,
    },
  };
}

/** `userId` is whom the list is about. */
export function playCardView(reader: Reader, play: Play, userId: string | null): PlayCard {
  const { db } = reader;
  const seat = seatOf(play, userId ?? undefined);
  const last = play.sessions.at(-1);
  return {
    ...play,
    mod: playModView(reader, play),
    seat: seat ? seatView(db, play, seat) : null,
    sessionCount: play.sessions.length,
    totalMinutes: minutesOf(play),
    firstPlayedAt: play.sessions[0] ? timeText(play.sessions[0].playedAt) : null,
    lastPlayedAt: last ? timeText(last.playedAt) : null,
    lastDatePrecision: last?.datePrecision ?? null,
    members: play.seats.map(({ role, userId: member, displayName }) => ({
      role,
      user: playUserView(db, member),
      displayName,
    })),
  };
}

export function characterDetailView(reader: Reader, character: Character): CharacterDetail {
  const { db, viewer } = reader;
  const { id } = character;
  const plays = [...db.plays.values()].filter(
    (play) => charactersIn(play).has(id) && canSeePlay(play, viewer),
  );
  const companions = new Set(
    plays.flatMap((play) => [...charactersIn(play)]).filter((other) => other !== id),
  );
  return {
    character,
    owner: playUserView(db, character.ownerId),
    plays: plays.sort(latestPlayFirst).map((play) => playCardView(reader, play, character.ownerId)),
    sessionCount: plays.flatMap(({ sessions, seats }) =>
      sessions.filter((session) => seats.some((seat) => hasAttended(session, seat, id))),
    ).length,
    companions: [...companions].flatMap((other) => characterView(db, other) ?? []),
    canEdit: viewer !== null && character.ownerId === viewer._id,
  };
}

export const characterView = (db: Db, id: string | null): CharacterRef | null =>
  db.characters.get(id ?? '') ?? null;

export function playUserView(db: Db, id: string | null): PlayUser | null {
  const user = db.users.get(id ?? '');
  return user
    ? { _id: user._id, nickName: nickNameOf(user), avatarUrl: user.avatarUrl, username: user.username }
    : null;
}

export function playModView(reader: Reader, { modId }: Play): PlayModRef | null {
  const mod = reader.db.mods.get(modId ?? '');
  if (!mod) return null;
  const { _id, coverUrl, handouts } = mod;
  return { _id, title: localTexts(reader, mod).title, coverUrl, handouts };
}

/** Without what the app writes behind the second: it is the same time, and others may write it so. */
const timeText = (time: Date) => time.toISOString().replace('.000Z', 'Z');

export const minutesOf = ({ sessions }: Play) =>
  sessions.reduce((sum, { durationMinutes }) => sum + (durationMinutes ?? 0), 0);

const charactersIn = ({ seats, sessions }: Play) =>
  new Set(
    [...seats, ...sessions.flatMap(({ attendees }) => attendees)].flatMap(
      ({ characterId }) => characterId ?? [],
    ),
  );

const lastPlayed = ({ sessions, createdAt }: Play) => sessions.at(-1)?.playedAt ?? createdAt;

export const latestPlayFirst = (a: Play, b: Play) => lastPlayed(b).getTime() - lastPlayed(a).getTime();

function seatView(db: Db, play: Play, seat: Seat): PlaySeat {
  const isCreator = seat.userId === play.creatorId;
  return {
    ...seat,
    user: playUserView(db, seat.userId),
    character: characterView(db, seat.characterId),
    canEdit: isCreator || (seat.canEdit && seat.userId !== null && isAtTable(play, seat.userId)),
    isCreator,
    inviteExpiresAt: liveInvite(seat)?.expiresAt.toISOString() ?? null,
  };
}
