import { patchRateIn, type ReactionPatch } from './patchRateIn';
import { toggledReactions } from './toggledReactions';

const reactions = (declareCounts: Record<string, number>, ...given: string[]): ReactionPatch => ({
  declareCounts,
  declareStatus: Object.fromEntries(given.map((attitude) => [attitude, true])),
});

test.each([
  ['gives a like', reactions({ like: 3 }), 'like', { like: 4 }, ['like']],
  ['takes it back', reactions({ like: 4 }, 'like'), 'like', { like: 3 }, []],
  ['turns a like into a dislike', reactions({ like: 4 }, 'like'), 'dislike', { like: 3, dislike: 1 }, ['dislike']],
  ['is amused beside a like', reactions({ like: 4 }, 'like'), 'happy', { like: 4, happy: 1 }, ['like', 'happy']],
  ['never counts below zero', reactions({ like: 0 }, 'like'), 'like', { like: 0 }, []],
] as const)('one tap %s', (_, before, attitude, counts, given) => {
  const after = toggledReactions(before, attitude);
  expect(after.declareCounts).toEqual(counts);
  expect(Object.keys(after.declareStatus).filter((key) => after.declareStatus[key])).toEqual(given);
});

test('every cached copy of the review changes, and nothing else is made anew', () => {
  const fields = { remarkLength: 5, likeCount: 0, isLiked: false, createdAt: new Date(), ...reactions({}) };
  const rate = (_id: string) => ({ _id, ...fields });
  const untouched = { data: [rate('other')] };
  const cached = { pages: [untouched, { data: [rate('other'), rate('liked')], hasNext: false }] };
  const patched = patchRateIn(cached, 'liked', reactions({ like: 1 }, 'like'));

  expect(patched.pages[1]!.data[1]).toMatchObject({ likeCount: 1, isLiked: true, declareCounts: { like: 1 } });
  expect(patched.pages[1]!.data[1]!.createdAt).toBeInstanceOf(Date);
  expect(patched.pages[0]).toBe(untouched);
  expect(patchRateIn(cached, 'unknown', reactions({}))).toBe(cached);
});
