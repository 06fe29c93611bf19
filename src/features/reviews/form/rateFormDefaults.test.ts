import type { Rate } from '@/contract/rate';
import { openedValues, rateFormDefaults, withoutPlayIfObserver } from './rateFormDefaults';
import type { RateFormValues } from './RateFormValues';

const REVIEW = { type: 0, rate: 8, view: 1, remark: 'Fine', remarkType: 'markdown', accessLevel: 'private', tags: [] };
const review = (fields: Partial<Rate> = {}) => ({ ...REVIEW, ...fields }) as Rate;
const draft = (opened: Rate | null, changes: Partial<RateFormValues>) => ({
  opened: openedValues(opened),
  values: { ...openedValues(opened), ...changes },
});

test.each([
  ['nothing yet', null, { lastView: null }, { rate: 0, view: 0, remark: '', accessLevel: 'public' }],
  ['the last seat', null, { lastView: 2 }, { view: 2 }],
  ['a review', review(), { lastView: 2 }, { rate: 8, view: 1, remark: 'Fine', accessLevel: 'private' }],
  ['a draft over it', review(), { lastView: 2, draft: draft(review(), { remark: 'Better' }) }, { rate: 8, remark: 'Better' }],
  ['a score over both', review(), { lastView: null, draft: draft(review(), { rate: 2 }), score: 4 }, { rate: 4 }],
  ['a bookmark', review({ type: 1, view: 0 }), { lastView: 2 }, { view: 2 }],
  ['an old document', review({ remarkType: 'richtext' }), { lastView: null }, { remark: '' }],
  [
    'a draft from before the review was written elsewhere',
    review({ remark: '' }),
    { lastView: null, draft: draft(null, { remark: 'On the train' }) },
    { rate: 8, view: 1, accessLevel: 'private', remark: 'On the train' },
  ],
  [
    'a draft of a review that was deleted elsewhere',
    null,
    { lastView: null, draft: draft(review(), { remark: 'Fine\n\nBetter' }) },
    { rate: 8, accessLevel: 'private', remark: 'Fine\n\nBetter' },
  ],
  [
    'what was written here and elsewhere',
    review({ remark: 'Fine\n\nAgain', accessLevel: 'private' }),
    { lastView: null, draft: draft(review({ accessLevel: 'public' }), { remark: 'First\nFine', tags: ['easy_to_run'] }) },
    { remark: 'First\n\nFine\n\nAgain', accessLevel: 'private', tags: ['easy_to_run'] },
  ],
] as const)('the form starts from %s', (_, rate, sources, expected) => {
  expect(rateFormDefaults(rate, sources).values).toMatchObject({ syncStatus: true, ...expected });
});

test('who only watched sends no play details', () => {
  const values = { ...openedValues(null), view: 2, playMode: 'voice', difficulty: 2 } as const;
  expect(withoutPlayIfObserver(values)).toMatchObject({ playMode: null, difficulty: null });
  expect(withoutPlayIfObserver({ ...values, view: 1 }).playMode).toBe('voice');
});
