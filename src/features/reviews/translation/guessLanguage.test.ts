import { guessTextLanguage } from './guessLanguage';

const mixed = (...parts: [string, number][]) => parts.map(([character, count]) => character.repeat(count)).join('');

test.each([
  ['Good story, weak ending.', 'en'],
  ['好看，推荐给 keeper 新手', 'zh'],
  ['好 but the rest of it is English', 'en'],
  [mixed(['か', 10], ['字', 40]), 'ja'],
  [mixed(['か', 5], ['字', 45]), 'zh'],
  [mixed(['한', 7], ['字', 7]), 'ko'],
  ['<p>https://example.com/english/words 123 …</p>', null],
  ['[리뷰](/a/very/long/address/of/words)', 'ko'],
])('%s is %s', (text, language) => {
  expect(guessTextLanguage(text)).toBe(language);
});
