import type { AddSessionInput, PlayDetail, PlaySeat } from '@/contract/play';

/** Who came to a session, in the order in which they were ticked. */
export interface Attendance {
  present: readonly string[];
  /** Whom a seat played this time only, as typed; a seat that isn't in here played as usual. */
  swaps: Readonly<Record<string, string>>;
}

/** Those who haven't answered yet can't be ticked. */
export const listedSeats = ({ seats }: PlayDetail): PlaySeat[] => seats.filter(({ status }) => status !== 'pending');

/** Mostly the same people come again. */
export function initialAttendance(play: PlayDetail): Attendance {
  const seatIds = new Set(play.seats.map(({ id }) => id));
  const lastTime = play.sessions.at(-1)?.attendees.map(({ seatId }) => seatId);
  return {
    // Somebody may have lost their seat since; nobody could take them off the list.
    present: lastTime?.filter((id) => seatIds.has(id)) ?? listedSeats(play).map(({ id }) => id),
    swaps: {},
  };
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
