import { expectedReactions, type Reactions } from './expectedReactions';

const none: Reactions = { isLiked: false, disLiked: false, likeCount: 5 };
const liked: Reactions = { ...none, isLiked: true };
const disliked: Reactions = { ...none, disLiked: true };

test.each([
  ['a like', none, 'like', true, { ...liked, likeCount: 6 }],
  ['a like taken back', liked, 'like', false, { ...none, likeCount: 4 }],
  ['a dislike in place of a like', liked, 'dislike', true, { ...disliked, likeCount: 4 }],
  ['a dislike', none, 'dislike', true, disliked],
  ['a like in place of a dislike', disliked, 'like', true, { ...liked, likeCount: 6 }],
  ['a dislike taken back', disliked, 'dislike', false, none],
] as const)('%s shows at once, and the same when the new record is in', (_, record, attitude, isGiven, expected) => {
  expect(expectedReactions(record, { attitude, isGiven })).toEqual(expected);
  expect(expectedReactions(expected, { attitude, isGiven })).toEqual(expected);
});
