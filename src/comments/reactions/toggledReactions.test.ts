import { tappedAttitude, toggledReactions, type Reactions } from './toggledReactions';

const reactions = (declareCounts: Record<string, number>, ...given: string[]): Reactions => ({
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
  expect(tappedAttitude(after, before)).toBe(attitude);
  expect(Object.keys(after.declareStatus).filter((key) => after.declareStatus[key])).toEqual(given);
});
