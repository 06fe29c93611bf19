import type { PlayStats } from '@/contract/play';
import type { Db } from '../data/db';
import { seatOf, type Play } from '../data/plays';
import { characterView, minutesOf, playUserView } from './play';

const WEEK = 7 * 86_400_000;
const WEEKS = 52;
/** A Monday. */
const FIRST_WEEK = Date.UTC(1970, 0, 5);

/** Worked out from the plays that whoever asks may see. */
export function playStats(db: Db, userId: string, plays: Play[]): PlayStats {
  const sessions = plays.flatMap((play) => play.sessions);
  const thisWeek = Math.floor((Date.now() - FIRST_WEEK) / WEEK);
  const weekOf = (playedAt: Date) => Math.floor((playedAt.getTime() - FIRST_WEEK) / WEEK);
  const characters = [...db.characters.values()].filter(({ ownerId }) => ownerId === userId);
  const playedAs = count(plays.flatMap((play) => seatOf(play, userId)?.characterId ?? []));
  const companions = count(plays.flatMap(({ seats }) => seats.flatMap((seat) => seat.userId ?? [])));
  companions.delete(userId);

  return {
    playCount: plays.length,
    sessionCount: sessions.length,
    totalMinutes: plays.reduce((sum, play) => sum + minutesOf(play), 0),
    kpCount: plays.filter((play) => seatOf(play, userId)?.role === 'kp').length,
    plCount: plays.filter((play) => seatOf(play, userId)?.role === 'pl').length,
    characterCount: characters.length,
    weeks: Array.from({ length: WEEKS }, (_, index) => {
      const week = thisWeek - WEEKS + 1 + index;
      return sessions.filter(({ playedAt }) => weekOf(playedAt) === week).length;
    }),
    weeksFrom: new Date(FIRST_WEEK + (thisWeek - WEEKS + 1) * WEEK).toISOString(),
    coPlayers: [...companions]
      .sort(mostFirst)
      .slice(0, 10)
      .flatMap(([id, playCount]) => {
        const user = playUserView(db, id);
        return user ? { user, playCount } : [];
      }),
    characters: characters
      .map(({ id }) => ({ character: characterView(db, id)!, playCount: playedAs.get(id) ?? 0 }))
      .sort((a, b) => b.playCount - a.playCount),
  };
}

const mostFirst = (a: [string, number], b: [string, number]) => b[1] - a[1];

function count(ids: string[]) {
  const counts = new Map<string, number>();
  for (const id of ids) counts.set(id, (counts.get(id) ?? 0) + 1);
  return counts;
}
