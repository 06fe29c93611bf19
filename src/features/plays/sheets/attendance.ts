import type { AddSessionInput, PlayDetail, PlaySeat } from '@/contract/play';

/** Who came to a session, in the order in which they were ticked. */
export interface Attendance {
  present: readonly string[];
  /** Whom a seat played this time only, as typed; a seat that isn't in here played as usual. */
  swaps: Readonly<Record<string, string>>;
}

/** Those who haven't answered yet can't be ticked, unless they came last time: then they may be missing now. */
export function listedSeats({ seats, sessions }: PlayDetail): PlaySeat[] {
  const lastTime = sessions.at(-1)?.attendees ?? [];
  return seats.filter(({ id, status }) => status !== 'pending' || lastTime.some(({ seatId }) => seatId === id));
}

/** Mostly the same people come again. */
export function initialAttendance(play: PlayDetail): Attendance {
  const listed = listedSeats(play).map(({ id }) => id);
  const lastTime = play.sessions.at(-1)?.attendees.map(({ seatId }) => seatId);
  // Somebody may have lost their seat since; nobody could take them off the list.
  return { present: lastTime?.filter((id) => listed.includes(id)) ?? listed, swaps: {} };
}

export function togglePresent({ present, swaps }: Attendance, seatId: string): Attendance {
  const others = present.filter((id) => id !== seatId);
  return { present: others.length < present.length ? others : [...present, seatId], swaps };
}

/** Without a text the seat plays as usual. */
export function withSwap({ present, swaps }: Attendance, seatId: string, text: string | undefined): Attendance {
  const { [seatId]: _, ...others } = swaps;
  return { present, swaps: text === undefined ? others : { ...others, [seatId]: text } };
}

export const attendeesOf = ({ present, swaps }: Attendance): AddSessionInput['attendees'] =>
  present.map((seatId) => {
    const name = swaps[seatId]?.trim();
    return name ? { seatId, character: { name } } : { seatId };
  });
