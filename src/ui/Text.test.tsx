import { render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { TaggedText } from '@/i18n/TaggedText';
import i18n from '@/i18n/i18n';
import { Spinner } from './Spinner';
import { Text } from './Text';

const PROGRAM = 'The rules \u202Efdp.apk';
const PILED = `Z${'\u0301'.repeat(20_000)}oe`;

test('what a stranger wrote stays within its own letters, and a field keeps it as it is', async () => {
  const t = i18n.getFixedT('en', 'social');
  await render(
    <>
      <Text testID="file">{PROGRAM}</Text>
      <Text testID="line">
        {PILED} and {2}
        <Text> more</Text>
      </Text>
      <Text testID="sentence">{t('scenarioTimeline.hint', { tag: PROGRAM })}</Text>
      <Text testID="tagged">
        <TaggedText t={t} i18nKey="scenarioTimeline.hint" values={{ tag: PROGRAM }} components={{}} />
      </Text>
      <TextInput testID="field" value={PROGRAM} />
    </>,
  );
  expect(screen.getByTestId('file')).toHaveTextContent('The rules fdp.apk');
  expect(screen.getByTestId('line')).toHaveTextContent(`Z${'\u0301'.repeat(8)}oe and 2 more`);
  for (const id of ['sentence', 'tagged']) expect(screen.getByTestId(id)).toHaveTextContent(/^Posts tagged The rules fdp\.apk show up/);
  expect(screen.getByTestId('field').props.value).toBe(PROGRAM);
});

test('Android hears of what has changed, and what turns there has a name', async () => {
  await render(
    <>
      <Text role="status">Saved</Text>
      <Text role="alert">Too long</Text>
      <Text>The Lighthouse</Text>
      <Spinner testID="plain" />
      <Spinner testID="upload" aria-label="Uploading" />
    </>,
  );
  const isRead = (text: string) => screen.getByText(text).props.accessibilityLiveRegion;
  expect(['Saved', 'Too long', 'The Lighthouse'].map(isRead)).toEqual(['polite', 'polite', undefined]);
  // The bar of Android reads this property alone.
  const nameOf = (id: string) => screen.getByTestId(id).props.accessibilityLabel;
  expect(['plain', 'upload'].map(nameOf)).toEqual(['Loading...', 'Uploading']);
});
