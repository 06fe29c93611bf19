/*
 * Tests the schemas for writing, from collections to statuses, on what they add, change and
 * refuse. Updates must return their input as it was, new records must get their defaults, and
 * blank texts must turn into null. The last table feeds in inputs with one flaw and checks that
 * the failure points at the right field, since a form can then show the message where it belongs.
 */
import type { z } from 'zod';
import { updateCollectionInput } from './collection';
import { updateCustomEmojiSchema } from './emoji';
import { noticeUpdateInput } from './notice';
import {
  addSessionInput,
  createPlayInput,
  playCoPlayerInput,
  updateCharacterInput,
  updatePlayInput,
  updateSeatInput,
  updateSessionInput,
} from './play';
import { createRateInput, updateRateInput } from './rate';
import { resolveAppealInput } from './report';
import { editStatusSchema, pollInputSchema, publishStatusSchema } from './status';
import { updateTopicInput } from './topic';

// Whatever an update fills in by itself would overwrite what is stored.
test.each<[string, z.ZodType, object]>([
  ['collection', updateCollectionInput, { id: '1' }],
  ['emoji', updateCustomEmojiSchema, { id: '1' }],
  ['notice', noticeUpdateInput, { uniqueName: 'about' }],
  ['play', updatePlayInput, { id: '1' }],
  ['seat', updateSeatInput, { seatId: '1' }],
  ['session', updateSessionInput, { sessionId: '1' }],
  ['character', updateCharacterInput, { id: '1' }],
  ['review', updateRateInput, { id: '1' }],
  ['status', editStatusSchema, { statusId: '1' }],
  ['topic', updateTopicInput, { id: '1' }],
])('an update of a %s changes nothing that it does not name', (_, schema, input) => {
  // The strict comparison also fails on a key that is present but undefined, which `toEqual` would
  // let pass.
  expect(schema.parse(input)).toStrictEqual(input);
});

test('what a new record leaves out gets its default, an explicit null does not', () => {
  // Leaves out `rate`, so the next two lines can tell a missing value from a null one.
  const review = { modId: '1', type: 0, remarkType: 'markdown' };
  expect(createRateInput.parse(review).rate).toBe(0);
  // A default steps in for undefined alone; null reaches the number check and fails there.
  expect(createRateInput.safeParse({ ...review, rate: null }).success).toBe(false);

  // Exactly these four come from defaults. The optional fields, such as `poll` and `replyId`, stay
  // out of the result.
  expect(publishStatusSchema.parse({})).toEqual({
    content: '',
    contentType: 'text',
    quotePolicy: 'public',
    visibility: 'public',
  });

  // Spread into the expected result as well, which shows that the given values, `playedAt` as a
  // text among them, come back unchanged.
  const play = { scenarioName: 'Mine', status: 'finished', role: 'kp', playedAt: '2026-01-01T00:00:00.000Z' };
  expect(createPlayInput.parse(play)).toEqual({
    ...play,
    accessLevel: 'public',
    coPlayers: [],
    datePrecision: 'day',
    imageUrls: [],
  });
});

test('texts of blanks clear the field', () => {
  // Covers three forms of blank: several spaces, one space and no character at all.
  expect(updateSeatInput.parse({ seatId: '1', position: '  ', handoutKey: ' ', result: '' })).toEqual({
    seatId: '1',
    position: null,
    handoutKey: null,
    result: null,
  });
  // The exact result also shows that clearing one field brings no other field along.
  expect(updatePlayInput.parse({ id: '1', systemName: ' ' })).toEqual({ id: '1', systemName: null });
  expect(updateSessionInput.parse({ sessionId: '1', note: ' \n' })).toEqual({ sessionId: '1', note: null });
});

/**
 * The bases below are shared by the rows of the last table. A row spreads one and spoils a single
 * field, so the failure can be traced to that field.
 */
const playedAt = '2026-01-01T00:00:00Z';
const session = { playId: '1', playedAt, attendees: [] };
const play = { status: 'finished', role: 'kp', playedAt };
/**
 * 300 seconds is the lowest duration allowed, so the row with 299 misses it by one.
 */
const poll = { options: ['Yes', 'No'], expiresIn: 300 };

// An empty path means that the rule concerns the whole object, as with a seat that needs either a
// user or a name; no single field is to blame.
test.each<[string, z.ZodType, object, { path: (string | number)[]; message?: string }]>([
  [
    'a rejection without a reply',
    resolveAppealInput,
    { id: '1', accept: false, reply: '  ' },
    { path: ['reply'], message: 'A rejection needs a reply' },
  ],
  ['a seat for nobody', playCoPlayerInput, { role: 'pl' }, { path: [], message: 'Give a user or a name' }],
  [
    'a seat for two',
    playCoPlayerInput,
    { role: 'pl', userId: '1', displayName: 'Ann' },
    { path: [], message: 'Give a user or a name' },
  ],
  ['a topic without a title', updateTopicInput, { id: '1', title: '' }, { path: ['title'], message: '标题不能为空' }],
  ['a poll with twin options', pollInputSchema, { ...poll, options: ['Yes', ' Yes '] }, { path: ['options'] }],
  ['a poll of less than five minutes', pollInputSchema, { ...poll, expiresIn: 299 }, { path: ['expiresIn'] }],
  [
    'a session date with an offset',
    addSessionInput,
    { ...session, playedAt: '2026-01-01T00:00:00+09:00' },
    { path: ['playedAt'] },
  ],
  ['a malformed language', editStatusSchema, { statusId: '1', language: 'en_US' }, { path: ['language'] }],
  ['an edit into HTML', editStatusSchema, { statusId: '1', contentType: 'html' }, { path: ['contentType'] }],
  [
    'a picture that is a script',
    createPlayInput,
    { ...play, imageUrls: ['javascript:alert(1)'] },
    { path: ['imageUrls', 0] },
  ],
])('%s is refused, and the failure names its field', (_, schema, input, issue) => {
  // An array must match in length too, so a second issue fails the test. If the input were
  // accepted, there would be no error and the match would fail as well.
  expect(schema.safeParse(input).error?.issues).toMatchObject([issue]);
});
