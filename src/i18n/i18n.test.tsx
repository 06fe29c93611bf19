import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import i18n from './i18n';
import { getDeviceLanguage } from './languages';
import { TaggedText } from './TaggedText';

let mockLocales: object[] | undefined;
jest.mock('expo-localization', () => ({ getLocales: () => mockLocales ?? [] }));

test.each([
  [[], 'zh'],
  [[{ languageCode: 'zh', languageScriptCode: 'Hans', languageRegionCode: 'TW' }], 'zh-Hant'],
  [[{ languageCode: 'zh', languageScriptCode: 'Hant', languageRegionCode: null }], 'zh-Hant'],
  [[{ languageCode: 'zh', languageScriptCode: null, languageRegionCode: 'CN', regionCode: 'HK' }], 'zh'],
  [[{ languageCode: 'fr' }, { languageCode: 'en' }], 'zh'],
  [[{ languageCode: 'ko' }], 'ko'],
])('a device set to %j speaks %s', (locales, language) => {
  mockLocales = locales;
  expect(getDeviceLanguage()).toBe(language);
});

test('English tells one from many, the others do not', async () => {
  await i18n.changeLanguage('en');
  expect([0, 1, 2].map((count) => i18n.t('time.minutesAgo', { count }))).toEqual([
    '0 minutes ago',
    '1 minute ago',
    '2 minutes ago',
  ]);
  await i18n.changeLanguage('zh');
  expect(i18n.t('time.minutesAgo', { count: 1 })).toBe('1分钟前');
});

test.each(['<mod>x</mod>', '$& $1', '{{count}}', '$t(time.justNow)', '&amp;'])(
  'a scenario called %s shows as it is called',
  async (title) => {
    await i18n.changeLanguage('en');
    // Stands in for a real text: the compiler knows no other.
    const key = 'common.error';
    const say = (text: string) => i18n.addResource('en', 'translation', key, text);

    say('On {{title}}{{missing}}.');
    expect(i18n.t(key, { title })).toBe(`On ${title}.`);

    say('On <mod>{{title}}</mod>.');
    await render(
      <Text testID="line">
        <TaggedText t={i18n.t} i18nKey={key} values={{ title }} components={{ mod: <Text testID="mod" /> }} />
      </Text>,
    );
    expect(screen.getByTestId('mod')).toHaveTextContent(title);
    expect(screen.getByTestId('line')).toHaveTextContent(`On ${title}.`);
  },
);

test('an empty text is a text, and a missing one is the default or the key', async () => {
  await i18n.changeLanguage('ja');
  expect(i18n.t('notification_mention_in', { ns: 'account' })).toBe('');
  expect(i18n.t('language_codes.xx', '')).toBe('');
  // @ts-expect-error: a slip like this one doesn't compile.
  expect(i18n.t('no.such.key')).toBe('no.such.key');
});
