/*
 * Pins down which tags are offered for a game system, in what order, and which of them a score
 * suggests. The expected lists are written out as text and compared with the joined keys, so a
 * reordering fails as surely as a missing tag.
 */
import { rateTagsFor, rateTagTone, suggestRateTags } from './rateTagRules';

/**
 * Joins the keys in order, which keeps a failure readable as one line.
 */
const keys = (tags: { key: string }[]) => tags.map(({ key }) => key).join(' ');

/**
 * The generic tags are cut into blocks because the game master's order moves the two `ToRun`
 * blocks to the front and leaves the others in sequence.
 */
const praise =
  'story_great strong_ending great_atmosphere coherent solid_clues high_freedom great_npcs beginner_friendly ' +
  'hilarious moving';
const praiseToRun = 'easy_to_run clear_layout';
const criticism = 'bland_story weak_ending plot_holes thin_investigation railroaded drags boring';
const criticismToRun = 'needs_gm_work hard_to_read';
/**
 * The last criticism and the only neutral tag; neither moves for a game master, so they stay
 * together at the end.
 */
const rest = 'overpriced content_warning';

test.each([
  ['no system', null, false, [praise, praiseToRun, criticism, criticismToRun, rest]],
  ['no system, as game master', undefined, true, [praiseToRun, criticismToRun, praise, criticism, rest]],
  [
    'a horror system',
    'cathulhu',
    false,
    [
      'balanced_hos great_pc_bonds mythos_horror',
      praise,
      praiseToRun,
      'sidelined_ho forced_relationships amnesia_overuse watch_only',
      criticism,
      criticismToRun,
      rest,
    ],
  ],
  [
    'a fantasy system, as game master',
    'dnd',
    true,
    [
      'easy_to_extend',
      praiseToRun,
      criticismToRun,
      'fun_combat great_maps',
      praise,
      'combat_too_easy combat_too_hard campaign_drags',
      criticism,
      rest,
    ],
  ],
])('the tags offered for %s', (_, system, gm, expected) => {
  expect(keys(rateTagsFor(system, { gm }))).toBe(expected.join(' '));
});

// An unknown system finds no family and falls back like a missing one.
test('a system without tags of its own offers the generic ones', () => {
  expect(rateTagsFor('other')).toEqual(rateTagsFor());
});

// 4.5 lies between the limits, so the default 6 splits into 3 and 3. With a count of 5 the odd one
// goes to praise: 3 and 2.
test.each([
  [8, undefined, 'easy_to_extend easy_to_run clear_layout fun_combat great_maps story_great'],
  [4, undefined, 'needs_gm_work hard_to_read combat_too_easy combat_too_hard campaign_drags bland_story'],
  [4.5, undefined, 'easy_to_extend easy_to_run clear_layout needs_gm_work hard_to_read combat_too_easy'],
  [0, 5, 'easy_to_extend easy_to_run clear_layout needs_gm_work hard_to_read'],
])('a score of %d suggests tags that fit it', (score, count, expected) => {
  expect(keys(suggestRateTags(rateTagsFor('dnd', { gm: true }), score, count))).toBe(expected);
});

test('a tag that a newer version wrote does not bring down the list of reviews', () => {
  expect(rateTagTone('plot_holes')).toBe('negative');
  expect(rateTagTone('not_invented_yet')).toBe('neutral');
});
