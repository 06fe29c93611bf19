import type { Rate } from '@/contract/rate';
import { rateFormDefaults, withoutPlayIfObserver } from './rateFormDefaults';

const REVIEW = { type: 0, rate: 8, view: 1, remark: 'Fine', remarkType: 'markdown', accessLevel: 'private' };
const review = (fields: Partial<Rate>) => ({ ...REVIEW, ...fields }) as Rate;

test.each([
  ['nothing yet', null, { lastView: null, draft: null }, { rate: 0, view: 0, remark: '', accessLevel: 'public' }],
  ['the last seat', null, { lastView: 2, draft: null }, { view: 2 }],
  ['a review', review({}), { lastView: 2, draft: null }, { rate: 8, view: 1, remark: 'Fine', accessLevel: 'private' }],
  ['a draft over it', review({}), { lastView: 2, draft: { remark: 'Better' } }, { rate: 8, remark: 'Better' }],
  ['a score over both', review({}), { lastView: null, draft: { rate: 2 }, score: 4 }, { rate: 4 }],
  ['a bookmark', review({ type: 1, view: 0 }), { lastView: 2, draft: null }, { view: 2 }],
  ['an old document', review({ remarkType: 'richtext' }), { lastView: null, draft: null }, { remark: '' }],
] as const)('the form starts from %s', (_, rate, sources, expected) => {
  expect(rateFormDefaults(rate, sources)).toMatchObject({ syncStatus: true, ...expected });
});

test('who only watched sends no play details', () => {
  const values = rateFormDefaults(null, { lastView: 2, draft: { playMode: 'voice', difficulty: 2 } });
  expect(withoutPlayIfObserver(values)).toMatchObject({ playMode: null, difficulty: null });
  expect(withoutPlayIfObserver({ ...values, view: 1 }).playMode).toBe('voice');
});
