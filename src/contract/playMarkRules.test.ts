/*
 * Checks that `applyPlayMarkChange` combines two yes/no marks correctly, and that
 * `changePlayMarkTimes` carries the result over to stored times.
 */
import { applyPlayMarkChange, changePlayMarkTimes } from './playMarkRules';

const none = { want: false, played: false };
const wanted = { want: true, played: false };
const played = { want: false, played: true };
const both = { want: true, played: true };

// Each row reads: label, current marks, change, expected marks. The third row has `played` already
// set, so setting it again is no new play and `want` survives.
test.each([
  ['playing it settles the wish', wanted, { played: true }, played],
  ['unless the same change keeps the wish', wanted, { played: true, want: true }, both],
  ['marking it played again leaves a later wish alone', both, { played: true }, both],
  ['taking "played" back never touches the wish', both, { played: false }, wanted],
  ['one may want to play it again', played, { want: true }, both],
  ['null counts as not given', both, { want: null, played: null }, both],
  ['both at once', none, { want: false, played: true }, played],
])('%s', (_, current, change, next) => {
  expect(applyPlayMarkChange(current, change)).toEqual(next);
});

// The clock is passed in as `now`, so the expected times are exact.
test('a mark that stays keeps its time, a new one gets the current time', () => {
  const now = new Date('2026-03-01T20:00:00.000Z');
  const playedAt = '2025-01-01T00:00:00.000Z';
  expect(changePlayMarkTimes({ wantAt: null, playedAt }, { want: true }, now)).toEqual({
    wantAt: now.toISOString(),
    playedAt,
  });
  // `wantAt` is cleared because `played` goes from unset to set and the change doesn't mention
  // `want`.
  expect(changePlayMarkTimes({ wantAt: playedAt, playedAt: null }, { played: true }, now)).toEqual({
    wantAt: null,
    playedAt: now.toISOString(),
  });
});
