import { patchRateIn } from './patchRateIn';

test('every cached copy of the review changes, and nothing else is made anew', () => {
  const fields = { remarkLength: 5, likeCount: 0, isLiked: false, createdAt: new Date(), declareCounts: {}, declareStatus: {} };
  const rate = (_id: string) => ({ _id, ...fields });
  const untouched = { data: [rate('other')] };
  const cached = { pages: [untouched, { data: [rate('other'), rate('liked')], hasNext: false }] };
  const patched = patchRateIn(cached, 'liked', { declareCounts: { like: 1 }, declareStatus: { like: true } });

  expect(patched.pages[1]!.data[1]).toMatchObject({ likeCount: 1, isLiked: true, declareCounts: { like: 1 } });
  expect(patched.pages[1]!.data[1]!.createdAt).toBeInstanceOf(Date);
  expect(patched.pages[0]).toBe(untouched);
  expect(patchRateIn(cached, 'unknown', { declareCounts: {}, declareStatus: {} })).toBe(cached);
});
