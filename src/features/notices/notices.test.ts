import i18n from '@/i18n/i18n';
import { APP_LANGUAGES } from '@/i18n/languages';
import { parseMarkdown } from '@/richtext/markdown/parseMarkdown';
import { rateRulesMarkdown } from './notice/rateRulesMarkdown';
import { MARKDOWN_NOTICES, pickNoticeContent } from './texts/markdownNotices';

beforeAll(() => i18n.loadLanguages(APP_LANGUAGES));

/** What people are shown, without the words: headings, lists and their numbers, bold passages, links. */
const outlineOf = (markdown: string) =>
  JSON.parse(
    JSON.stringify(parseMarkdown(markdown), (_, value) =>
      Array.isArray(value) ? value.filter((node) => node.type !== 'text') : value,
    ),
  );

/** Line by line: the marks, and the addresses that the line names. */
const linesOf = (markdown: string) =>
  markdown
    .split('\n')
    .map((line) => line.match(/^ *(#+|-|\d+\.) |\*\*|[\w.]+@\w+|https?:[^)\s]+/g) ?? (line ? 'text' : ''));

test.each(Object.entries(MARKDOWN_NOTICES))('the versions of "%s" are one text, line for line', (_, versions) => {
  const { en, ...others } = versions;
  for (const other of Object.values(others)) {
    expect(linesOf(other)).toEqual(linesOf(en));
    expect(outlineOf(other)).toEqual(outlineOf(en));
  }
});

test('the rating rules are one text in all languages of the app', () => {
  const [first, ...others] = APP_LANGUAGES.map((language) =>
    outlineOf(rateRulesMarkdown(i18n.getFixedT(language, 'forum'))),
  );
  for (const other of others) expect(other).toEqual(first);
});

test('readers get the version that is closest to their language', () => {
  const versions = { zh: 'zh', en: 'en', ja: 'ja', ko: 'ko' };
  const languages = ['zh', 'zh-Hant', 'en', 'en-GB', 'ja', 'ko', 'fr'];
  expect(languages.map((language) => pickNoticeContent(versions, language))).toEqual([
    'zh', 'zh', 'en', 'en', 'ja', 'ko', 'zh',
  ]);
});
