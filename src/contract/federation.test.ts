/*
 * Checks that each visibility puts its readers into `to` and `cc` as expected, and that the job
 * for taking back a boost refuses a status for followers.
 */
import { buildStatusAudience, federationQueueMessageSchema } from './federation';

const PUBLIC = 'https://www.w3.org/ns/activitystreams#Public';

test.each([
  ['public', { to: [PUBLIC], cc: ['followers', 'a', 'b'] }],
  ['unlisted', { to: ['followers'], cc: [PUBLIC, 'a', 'b'] }],
  ['followers', { to: ['followers', 'a', 'b'], cc: [] }],
  ['direct', { to: ['a', 'b'], cc: [] }],
  ['secret', null],
])('a status that is %s reaches the right people once', (visibility, audience) => {
  // The second 'a' must not show up in the result, and 'secret' stands for a visibility that is
  // unknown.
  expect(buildStatusAudience(visibility, 'followers', ['a', 'b', 'a'])).toEqual(audience);
});

test('only a boost of a visible status is taken back in public', () => {
  const uri = 'https://remote.example/1';
  const undo = {
    type: 'deliver-unannounce',
    localUserId: '1',
    announceUri: uri,
    objectUri: uri,
    undoActivityUri: uri,
  };
  // The two calls differ in `visibility` alone, so nothing else can cause the refusal.
  expect(federationQueueMessageSchema.safeParse({ ...undo, visibility: 'unlisted' }).success).toBe(true);
  expect(federationQueueMessageSchema.safeParse({ ...undo, visibility: 'followers' }).success).toBe(false);
});
