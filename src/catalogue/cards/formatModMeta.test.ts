import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import i18n from '@/i18n/i18n';
import { formatPlayerNumber } from '../formatPlayerNumber';
import { formatModMeta } from './formatModMeta';

beforeAll(() => i18n.changeLanguage('en'));

test.each([
  [2, 4, '2-4'],
  [4, 4, '4'],
  [null, 6, '6'],
  [3, 0, '3'],
  [0, null, ''],
])('players from %p to %p read "%s"', (min, max, text) => expect(formatPlayerNumber([min, max])).toBe(text));

test.each([
  ['ja', 'Japanese'],
  ['zh-TW', 'Chinese Traditional'],
  ['zh-Hant', 'Chinese Traditional'],
  ['pt-BR', 'Portuguese'],
  ['xx', 'xx'],
  ['', ''],
])('the language "%s" reads "%s"', (code, label) => expect(getLanguageLabel(code, i18n.t)).toBe(label));

test('the summary holds only what is known', () => {
  const known = { systemLabel: 'inSANe', playerNumber: [2, 4] as [number, number], languages: ['ja', 'en'] };
  expect(formatModMeta(known, i18n.t)).toBe('inSANe · 2-4P · Japanese');
  expect(formatModMeta({ systemLabel: '', playerNumber: [null, null], languages: [] }, i18n.t)).toBe('');
});
