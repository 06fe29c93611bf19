import type { Rate } from '@/contract/rate';
import { openedValues } from './rateFormDefaults';
import { changedRateInput, newRateInput } from './rateInputs';

const values = { ...openedValues(null), rate: 8, remark: 'One\nTwo' };
const stored = (fields: Partial<Rate> = {}) =>
  ({ ...openedValues(null), _id: 'r', type: 0, remark: 'As\nit &lt; was', remarkType: 'markdown', ...fields }) as Rate;

test('typed text is sent as Markdown, and never publishes a private review', () => {
  expect(newRateInput('m', values)).toMatchObject({ modId: 'm', type: 0, remark: 'One\n\nTwo', syncStatus: true });
  expect(newRateInput('m', { ...values, accessLevel: 'private' }).syncStatus).toBe(false);
});

test.each([
  ['nothing', {}, {}, null],
  ['a score alone', {}, { rate: 6 }, { rate: 6, syncStatus: true }],
  ['a text', {}, { remark: 'One\nTwo' }, { remark: 'One\n\nTwo', remarkType: 'markdown', syncStatus: true }],
  ['a score of a private review', { accessLevel: 'private' }, { rate: 6 }, { rate: 6, syncStatus: false }],
  ['an old document, which stays', { remarkType: 'richtext' }, { rate: 6, remark: 'One' }, { rate: 6, syncStatus: true }],
  ['a bookmark that becomes a review', { type: 1 }, { view: 1 }, { view: 1, syncStatus: true }],
] as const)('what was changed is sent: %s', (_, fields, changes, sent) => {
  const rate = stored(fields as Partial<Rate>);
  expect(changedRateInput(rate, { ...openedValues(rate), ...changes })).toEqual(sent && { id: 'r', type: 0, ...sent });
});
