import type { PlaySeat } from '@/contract/play';
import { seatName } from '../display/playVocabulary';

/** Who holds which handout, by its key. */
export function takenHandouts(seats: readonly PlaySeat[]): Record<string, string> {
  return Object.fromEntries(seats.flatMap((seat) => (seat.handoutKey ? [[seat.handoutKey, seatName(seat)]] : [])));
}
