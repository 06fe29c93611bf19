import type { PlayDetail } from '@/contract/play';
import { attendeesOf, initialAttendance, listedSeats, togglePresent, withSwap } from './attendance';

const seats = [
  { id: 'a', status: 'confirmed' },
  { id: 'b', status: 'open' },
  { id: 'c', status: 'pending' },
];
const playWith = (...sessions: string[][]) =>
  ({
    seats,
    sessions: sessions.map((ids) => ({ attendees: ids.map((seatId) => ({ seatId, character: null })) })),
  }) as unknown as PlayDetail;

test.each([
  ['everybody who can be ticked, at first', playWith(), ['a', 'b']],
  ['those of the last session, later on', playWith(['a', 'b'], ['c', 'a']), ['c', 'a']],
  ['but nobody whose seat is gone', playWith(['removed', 'b']), ['b']],
])('who comes: %s', (_, play, present) => {
  expect(initialAttendance(play).present).toEqual(present);
  const listed = listedSeats(play).map(({ id }) => id);
  expect(present.filter((id) => !listed.includes(id))).toEqual([]);
});

test('sends who came in the order of ticking, and a swap only for them and with a name', () => {
  let attendance = initialAttendance(playWith(['a', 'b']));
  attendance = withSwap(attendance, 'a', '  Old Tom ');
  attendance = withSwap(attendance, 'b', ' ');
  attendance = togglePresent(attendance, 'a');
  expect(attendeesOf(attendance)).toEqual([{ seatId: 'b' }]);
  attendance = togglePresent(attendance, 'a');
  expect(attendeesOf(attendance)).toEqual([{ seatId: 'b' }, { seatId: 'a', character: { name: 'Old Tom' } }]);
  expect(attendeesOf(withSwap(attendance, 'a', undefined))).toEqual([{ seatId: 'b' }, { seatId: 'a' }]);
});
