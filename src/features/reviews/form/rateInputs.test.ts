import type { Rate } from '@/contract/rate';
import { rateFormDefaults } from './rateFormDefaults';
import { createRateInput, updateRateInput } from './rateInputs';

const values = rateFormDefaults(null, { lastView: null, draft: { rate: 8, remark: 'One\nTwo' } });
const stored = (remarkType: Rate['remarkType']) => ({ _id: 'r', remark: 'As\nit &lt; was', remarkType }) as Rate;

test('typed text is sent as Markdown, and never publishes a private review', () => {
  expect(createRateInput('m', values)).toMatchObject({ modId: 'm', type: 0, remark: 'One\n\nTwo', syncStatus: true });
  expect(createRateInput('m', { ...values, accessLevel: 'private' }).syncStatus).toBe(false);
});

test.each([
  ['untouched text goes back byte for byte', 'markdown', 'As\nit < was', 'As\nit &lt; was'],
  ['changed text is sent as Markdown', 'markdown', 'One\nTwo', 'One\n\nTwo'],
  ['the quick form leaves the text alone', 'markdown', undefined, undefined],
  ['an old document is never overwritten', 'richtext', '', undefined],
] as const)('%s', (_, remarkType, remark, sent) => {
  const input = updateRateInput(stored(remarkType), { ...values, remark });
  expect([input.remark, input.remarkType]).toEqual([sent, sent && 'markdown']);
});
